import {
  createContext,
  Fragment,
  use,
  useId,
  useLayoutEffect,
  useState,
  type Dispatch,
  type PropsWithChildren,
  type ReactNode,
  type SetStateAction,
} from 'react'

type Layers = ReadonlyMap<string, ReactNode>

const LayersContext = createContext<Dispatch<SetStateAction<Layers>>>(() => undefined)

/** Renders its children, and above them whatever they put into `OverApp`. */
export function OverAppProvider({ children }: PropsWithChildren) {
  const [layers, setLayers] = useState<Layers>(new Map())
  return (
    <LayersContext value={setLayers}>
      {children}
      {[...layers].map(([id, layer]) => (
        <Fragment key={id}>{layer}</Fragment>
      ))}
    </LayersContext>
  )
}

/**
 * Renders its children above the whole app, also above the headers and tabs around the page that they come from. They
 * get the contexts of the app, not those of that page.
 */
export function OverApp({ children }: PropsWithChildren) {
  const id = useId()
  const setLayers = use(LayersContext)
  useLayoutEffect(() => {
    setLayers((layers) => new Map(layers).set(id, children))
    return () => setLayers((layers) => new Map([...layers].filter(([other]) => other !== id)))
  }, [id, children, setLayers])
  return null
}
