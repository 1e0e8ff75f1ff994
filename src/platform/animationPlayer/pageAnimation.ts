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

/** The engine in the page knows no colour filters, so the document itself is painted. */
function painted(document: AnimationDocument, filters: Options['colorFilters'] = []) {
  // The engine writes into what it is given, and would do so twice where the document holds one thing in two places.
  const copy = JSON.parse(JSON.stringify(document)) as AnimationDocument
  // The types want assets, the format does not.
  const { assets = [] } = copy as Partial<AnimationDocument>
  const layers = [copy, ...assets].flatMap((part: { layers?: Layer[] }) => part.layers ?? [])
  for (const { keypath, color } of filters)
    for (const layer of layers) if (layer.nm === keypath) repaint(layer.shapes ?? [], color)
  return copy
}

// 170 KB of script, which what is on the page must not wait for. This build runs no expressions.
const loadEngine = () => import('lottie-web/build/player/lottie_light')

/** In milliseconds. Most loaders have gone by then. */
const PATIENCE = 300
/** In milliseconds. By then the page that was loading has its script and pictures. */
const AHEAD = 5000

async function load(
  container: HTMLElement,
  { source, ...options }: Options,
  isWanted: () => boolean,
): Promise<AnimationItem> {
  await new Promise((pass) => setTimeout(pass, PATIENCE))
  if (!isWanted()) {
    // The next loader may be one that waits for a lost network.
    setTimeout(() => void loadEngine().catch(() => undefined), AHEAD)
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

/** Calls made before the animation has loaded are made up for then. */
export function startAnimation(container: HTMLElement, options: Options): PageAnimation {
  let isWanted = true
  const loading = load(container, options, () => isWanted)
  // An animation that cannot be had leaves its place empty, as on phones.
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
