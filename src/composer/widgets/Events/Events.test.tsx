/*
 * Tests the relays of Events through the shared event bus.
 */
import { render } from '@testing-library/react-native'
import { layoutEvents } from '@/events/eventBus'
import { Events } from './Events'

it('relays an event while it is mounted, and does not loop if relays trigger each other', () => {
  const goBack = jest.fn()
  layoutEvents.subscribe('goBack', goBack)
  const { unmount } = render(
    <>
      <Events properties={{ subscribe: 'done', emit: 'goBack' }} />
      <Events properties={{ subscribe: 'goBack', emit: 'done' }} />
      <Events properties={{ subscribe: 'done' }} />
    </>,
  )
  // 'done' sets off 'goBack', which sets off 'done' again. By then the first relay is still
  // emitting, so it stops there.
  layoutEvents.emit('done')
  expect(goBack).toHaveBeenCalledTimes(1)
  unmount()
  // The mock stays subscribed, so a second call would mean that a relay outlived its component.
  layoutEvents.emit('done')
  expect(goBack).toHaveBeenCalledTimes(1)
})
