import { render } from '@testing-library/react-native'
import { layoutEvents } from '@/events/eventBus'
import { Events } from './Events'

it('answers a topic for as long as it is there, and ends where relays feed one another', () => {
  const goBack = jest.fn()
  layoutEvents.subscribe('goBack', goBack)
  const { unmount } = render(
    <>
      <Events properties={{ subscribe: 'done', emit: 'goBack' }} />
      <Events properties={{ subscribe: 'goBack', emit: 'done' }} />
      <Events properties={{ subscribe: 'done' }} />
    </>,
  )
  layoutEvents.emit('done')
  expect(goBack).toHaveBeenCalledTimes(1)
  unmount()
  layoutEvents.emit('done')
  expect(goBack).toHaveBeenCalledTimes(1)
})
