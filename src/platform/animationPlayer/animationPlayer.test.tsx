import { fireEvent, render, screen } from '@testing-library/react-native'
import LottieView from 'lottie-react-native'
import { createRef } from 'react'
import { AnimationPlayer } from './index'
import type { AnimationHandle } from './types'

it('plays an animation after loading if it was started before, unless it was reset', () => {
  const play = jest.spyOn(LottieView.prototype, 'play').mockReturnValue()
  jest.spyOn(LottieView.prototype, 'reset').mockReturnValue()
  const player = createRef<AnimationHandle>()
  render(<AnimationPlayer ref={player} testID="player" source={{ uri: 'a.json' }} loop={false} style={{}} />)
  const load = () => fireEvent(screen.getByTestId('player'), 'animationLoaded')

  load()
  expect(play).not.toHaveBeenCalled()

  player.current?.play()
  play.mockClear()
  load()
  expect(play).toHaveBeenCalledTimes(1)

  player.current?.reset()
  load()
  expect(play).toHaveBeenCalledTimes(1)
})
