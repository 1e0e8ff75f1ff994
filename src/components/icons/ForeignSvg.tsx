import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { SvgAst, type JsxAST, type SvgProps } from 'react-native-svg'
import { ErrorBoundary } from '../ErrorBoundary/ErrorBoundary'
import { RetryPause } from '../Image/RetryPause'
import { decoration } from './createSvg'
import { fetchSvg } from './fetchSvg'
import { readSvg } from './readSvg'

/** These props override the attributes of the document's root element. */
type Drawing = Pick<SvgProps, 'fill' | 'color' | 'style' | 'testID'> & { width: number; height: number }

// A document may have event handler attributes. They arrive as strings, which would break a press on the parent.
const untouchable = { ...decoration, pointerEvents: 'none' } as const

/**
 * Renders an external SVG document from its text. Shapes are rendered one by one and never as markup, so scripts have
 * no effect. An unreadable document renders nothing.
 */
export const SvgText = ({ xml, ...drawing }: Drawing & { xml: string }) => (
  <ErrorBoundary>
    <SvgAst ast={readSvg(xml)} override={{ ...drawing, ...untouchable }} />
  </ErrorBoundary>
)

type RemoteSvgProps = Drawing & {
  uri: string
  /** Shown if the document cannot be fetched or read. */
  fallback?: ReactNode
  /** Called when the document has loaded or failed. */
  onSettled?(): void
}

/**
 * Like `SvgText`, but fetches the document from an address and applies its style rules. After a failure it is asked for
 * again.
 */
export function RemoteSvg({ uri, fallback, onSettled, ...drawing }: RemoteSvgProps) {
  const [picture, setPicture] = useState<JsxAST | 'failed'>()
  const [attempts, setAttempts] = useState(1)
  const settle = useEffectEvent((answer: JsxAST | 'failed') => {
    setPicture(answer)
    onSettled?.()
  })
  useEffect(() => {
    let isWanted = true
    void fetchSvg(uri).then((answer) => isWanted && settle(answer ?? 'failed'))
    return () => {
      isWanted = false
    }
  }, [uri, attempts])

  if (picture === 'failed')
    return (
      <>
        {fallback}
        <RetryPause failures={attempts} onEnd={() => setAttempts(attempts + 1)} />
      </>
    )
  return (
    picture && (
      <ErrorBoundary fallback={fallback}>
        <SvgAst ast={picture} override={{ ...drawing, ...untouchable }} />
      </ErrorBoundary>
    )
  )
}
