import { prepareZXingModule, purgeZXingModule, readBarcodes } from 'zxing-wasm/reader'
import decoder from 'zxing-wasm/reader/zxing_reader.wasm'
import type { CameraViewProps } from './types'

/** The time between two scans, in milliseconds. */
const SCAN_INTERVAL = 200

// Without this the library fetches its decoder from a public server.
const overrides = { locateFile: () => decoder }

async function loadDecoder() {
  try {
    await prepareZXingModule({ overrides, fireImmediately: true })
  } catch (failure) {
    // The library would otherwise cache the failure for good.
    purgeZXingModule()
    throw failure
  }
}

/** Returns the part of the video that is visible in the element. */
function shownPart({ videoWidth, videoHeight, clientWidth, clientHeight }: HTMLVideoElement) {
  const scale = Math.min(videoWidth / clientWidth, videoHeight / clientHeight)
  const width = Math.round(clientWidth * scale)
  const height = Math.round(clientHeight * scale)
  // An offset of half a pixel would blur thin bars into each other.
  const x = Math.floor((videoWidth - width) / 2)
  const y = Math.floor((videoHeight - height) / 2)
  return { x, y, width, height }
}

/** Shows the back camera's video in the element and reads the barcodes in it. Returns the function that stops it. */
export function watchFilm(
  video: HTMLVideoElement,
  { onFrame, onFailed }: Pick<CameraViewProps, 'onFrame' | 'onFailed'>,
): () => void {
  const picture = document.createElement('canvas').getContext('2d', { willReadFrequently: true })
  let isWanted = true
  let isInverted = false
  let stream: MediaStream | undefined
  let next: ReturnType<typeof setTimeout> | undefined
  const stop = () => {
    isWanted = false
    clearTimeout(next)
    // The video is paused first, because it turns black if its stream ends while it plays.
    video.pause()
    stream?.getTracks().forEach((track) => track.stop())
  }

  async function look() {
    const { x, y, width, height } = shownPart(video)
    if (picture && width && height) {
      Object.assign(picture.canvas, { width, height })
      picture.drawImage(video, x, y, width, height, 0, 0, width, height)
      // Light bars on a dark ground are found in the inverted picture only. Safari's canvas knows no `filter`.
      if (isInverted) {
        Object.assign(picture, { globalCompositeOperation: 'difference', fillStyle: '#fff' })
        picture.fillRect(0, 0, width, height)
      }
      isInverted = !isInverted
      const found = await readBarcodes(picture.getImageData(0, 0, width, height))
      if (!isWanted) return
      onFrame(
        found.map(({ text, position: { topLeft, topRight, bottomRight, bottomLeft } }) => ({
          value: text,
          corners: [topLeft, topRight, bottomRight, bottomLeft],
        })),
        { width, height },
      )
    }
    next = setTimeout(() => void look().catch(fail), SCAN_INTERVAL)
  }

  function fail(reason: unknown) {
    if (isWanted) onFailed(reason)
    stop()
  }

  async function start() {
    const loading = loadDecoder()
    // Loading may fail while we still wait for the camera, which must not count as an unhandled rejection.
    loading.catch(() => undefined)
    stream = await navigator.mediaDevices.getUserMedia({
      // Bars need a sharp picture.
      video: { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } },
    })
    if (!isWanted) return stop()
    video.srcObject = stream
    await Promise.all([video.play(), loading])
    if (isWanted) await look()
  }

  start().catch(fail)
  return stop
}
