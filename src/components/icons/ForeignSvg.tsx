import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { SvgAst, type JsxAST, type SvgProps } from 'react-native-svg'
import { ErrorBoundary } from '../ErrorBoundary/ErrorBoundary'
import { decoration } from './createSvg'
import { fetchSvg } from './fetchSvg'
import { readSvg } from './readSvg'

/** What is given for the drawing as a whole wins over what the document says of itself. */
type Drawing = Pick<SvgProps, 'fill' | 'color' | 'style' | 'testID'> & { width: number; height: number }

// A document may name handlers. They are mere text, which would make the press on the control around it fail.
const untouchable = { ...decoration, pointerEvents: 'none' } as const

/**
 * An SVG document that came from outside, as text. Shapes are drawn one by one and never as markup, so scripts have no
 * effect; of a document that cannot be read nothing is drawn.
 */
export const SvgText = ({ xml, ...drawing }: Drawing & { xml: string }) => (
  <ErrorBoundary>
    <SvgAst ast={readSvg(xml)} override={{ ...drawing, ...untouchable }} />
  </ErrorBoundary>
)

type RemoteSvgProps = Drawing & {
  uri: string
  /** In place of a document that cannot be fetched or read. */
  fallback?: ReactNode
  /** Loaded or failed. */
  onSettled?(): void
}

/** The same by its address, style rules included. */
export function RemoteSvg({ uri, fallback, onSettled, ...drawing }: RemoteSvgProps) {
  const [picture, setPicture] = useState<JsxAST | 'failed'>()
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
  }, [uri])

  if (picture === 'failed') return fallback
  return (
    picture && (
      <ErrorBoundary fallback={fallback}>
        <SvgAst ast={picture} override={{ ...drawing, ...untouchable }} />
      </ErrorBoundary>
    )
  )
}
