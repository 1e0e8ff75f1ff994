import type { AnimationItem } from 'lottie-web'
import { paint } from './parts'
import type { AnimationDocument, AnimationHandle, AnimationPlayerProps } from './types'

export type PageAnimation = AnimationHandle & { remove(): void }

type Options = Required<
  Pick<AnimationPlayerProps, 'source' | 'autoPlay' | 'progress' | 'loop' | 'speed' | 'resizeMode'>
> &
  Pick<AnimationPlayerProps, 'colorFilters'>

type Shape = { ty: string; it?: Shape[]; c?: unknown }
type Layer = { nm?: string; shapes?: Shape[] }

function repaint(shapes: Shape[], colour: string) {
  for (const shape of shapes) {
    if (shape.ty === 'fl' || shape.ty === 'st') shape.c = paint(colour)
    repaint(shape.it ?? [], colour)
  }
}

/** The browser's engine has no colour filters, so this recolours a copy of the animation instead. */
function painted(document: AnimationDocument, filters: Options['colorFilters'] = []) {
  // The engine mutates its input, and would do so twice to an object that appears in two places.
  const copy = JSON.parse(JSON.stringify(document)) as AnimationDocument
  // The types require `assets`, but the format does not.
  const { assets = [] } = copy as Partial<AnimationDocument>
  const layers = [copy, ...assets].flatMap((part: { layers?: Layer[] }) => part.layers ?? [])
  for (const { keypath, color } of filters)
    for (const layer of layers) if (layer.nm === keypath) repaint(layer.shapes ?? [], color)
  return copy
}

// The engine is 170 KB, so it loads on demand and does not delay the page. This build of it runs no expressions.
const loadEngine = () => import('lottie-web/build/player/lottie_light')

/** How long to wait before loading an animation, in milliseconds. Most loading indicators are gone by then. */
const LOAD_DELAY = 300
/** How long to wait before preloading the engine, in milliseconds. By then the page has its script and pictures. */
const PRELOAD_DELAY = 5000

async function load(
  container: HTMLElement,
  { source, ...options }: Options,
  isWanted: () => boolean,
): Promise<AnimationItem> {
  await new Promise((pass) => setTimeout(pass, LOAD_DELAY))
  if (!isWanted()) {
    // The engine is preloaded, because the next loading indicator may be needed while the network is down.
    setTimeout(() => void loadEngine().catch(() => undefined), PRELOAD_DELAY)
    throw new Error('The animation has left the page')
  }
  const [{ default: engine }, document] = await Promise.all([
    loadEngine(),
    'uri' in source
      ? fetch(source.uri).then((answer) => answer.json() as Promise<AnimationDocument>)
      : source,
  ])
  const item = engine.loadAnimation({
    container,
    renderer: 'svg',
    autoplay: options.autoPlay,
    loop: options.loop,
    animationData: painted(document, options.colorFilters),
    rendererSettings: {
      preserveAspectRatio: options.resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet',
    },
  })
  item.setSpeed(options.speed)
  if (options.progress) item.goToAndStop(options.progress * item.totalFrames, true)
  return item
}

/** Calls made before the animation has loaded are carried out once it has. */
export function startAnimation(container: HTMLElement, options: Options): PageAnimation {
  let isWanted = true
  const loading = load(container, options, () => isWanted)
  // An animation that fails to load leaves its place empty, as on phones.
  loading.catch(() => undefined)
  const whenLoaded = (act: (item: AnimationItem) => void) => void loading.then(act, () => undefined)
  return {
    play: () => whenLoaded((item) => item.goToAndPlay(0, true)),
    reset: () => whenLoaded((item) => item.goToAndStop(0, true)),
    remove() {
      isWanted = false
      whenLoaded((item) => item.destroy())
    },
  }
}
