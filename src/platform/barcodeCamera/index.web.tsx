import { useEffect, useEffectEvent, useRef } from 'react'
import { watchFilm } from './film'
import type { CameraViewProps } from './types'

export async function hasCamera(): Promise<boolean> {
  // Browsers offer `mediaDevices` to secure origins only.
  const devices = (await (navigator as Partial<Navigator>).mediaDevices?.enumerateDevices()) ?? []
  return devices.some(({ kind }) => kind === 'videoinput')
}

const fill = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const

/** Fills the parent with what the back camera sees. A web page cannot switch on the torch. */
export function CameraView({ isActive, testID, ...events }: CameraViewProps) {
  const video = useRef<HTMLVideoElement>(null)
  const onFailed = useEffectEvent(events.onFailed)
  const onFrame = useEffectEvent(events.onFrame)
  useEffect(() => {
    if (!isActive || !video.current) return
    return watchFilm(video.current, {
      onFailed: (reason) => onFailed(reason),
      onFrame: (found, frame) => onFrame(found, frame),
    })
  }, [isActive])
  return <video ref={video} data-testid={testID} aria-hidden muted playsInline style={fill} />
}
