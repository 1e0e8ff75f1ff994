import { readFileSync } from 'node:fs'
import { Component, createElement, type PropsWithChildren } from 'react'
import { NativeModules, Platform, type LayoutChangeEvent } from 'react-native'

/*
 * These are stand-ins for the native side of the web view and the map. The libraries' real JavaScript runs on top, so
 * they receive what a phone would, and they note anything that would crash the app there.
 */

type Props = PropsWithChildren<Record<string, unknown>>

const crashes = new Set<string>()

/** Returns the crashes noted since the last call. They are not thrown, because an error boundary would catch them. */
export function takeCrashes(): string[] {
  const all = [...crashes]
  crashes.clear()
  return all
}

const scriptTypes: Record<string, string> = {
  boolean: 'boolean',
  string: 'string',
  Double: 'number',
  Float: 'number',
  Int32: 'number',
}

/** Reads a view's plain props and their types from the file from which the library generates its native code. */
function declaredTypes(file: string): [name: string, type: string | undefined][] {
  const text = readFileSync(require.resolve(file), 'utf8')
  const [props = ''] = /extends ViewProps \{.*?^\}/ms.exec(text) ?? []
  const plain = /^ {2}(\w+)\??: (?:WithDefault<\s*)?(boolean|string|Double|Float|Int32)[,;]/gm
  const found = [...props.matchAll(plain)]
  if (!found.length) throw new Error(`No properties were found in ${file}.`)
  return found.map(([, name = '', type = '']) => [name, scriptTypes[type]])
}

/** Android casts each property to its declared type, even one that only iOS uses. */
function nativeView(name: string, file: string) {
  const types = declaredTypes(file)
  return class NativeView extends Component<Props> {
    override render() {
      for (const [prop, type] of types) {
        const value = this.props[prop]
        if (value !== undefined && value !== null && typeof value !== type)
          crashes.add(`${name}: ${prop} must be a ${type}, but is ${JSON.stringify(value)}`)
      }
      return createElement(name, this.props)
    }
  }
}

const asModule = (view: unknown, Commands = {}) => ({ __esModule: true, default: view, Commands })

export const webViewModule = () =>
  asModule(nativeView('RNCWebView', 'react-native-webview/src/RNCWebViewNativeComponent.ts'), {
    injectJavaScript: jest.fn(),
    loadUrl: jest.fn(),
  })

export const markerModule = () =>
  asModule(nativeView('RNMapsMarker', 'react-native-maps/src/specs/NativeComponentMarker.ts'), {
    hideCallout: jest.fn(),
  })

/** The map does not exist until a test fires "mapReady", and has no size until it fires "layout". */
export function mapModule() {
  const View = nativeView('RNMapsMapView', 'react-native-maps/src/specs/NativeComponentMapView.ts')
  class MapView extends Component<Props> {
    hasSize = false
    onLayout = (event: LayoutChangeEvent) => {
      const { width, height } = event.nativeEvent.layout
      this.hasSize = width > 0 && height > 0
      ;(this.props.onLayout as ((event: LayoutChangeEvent) => void) | undefined)?.(event)
    }
    override render() {
      // Android moves to these as soon as the map exists, which may be before it has a size.
      for (const prop of ['initialRegion', 'region']) if (this.props[prop]) noteMove(prop)
      return <View {...this.props} onLayout={this.onLayout} />
    }
  }
  const noteMove = (cause: string, map?: MapView) => {
    if (Platform.OS === 'android' && !map?.hasSize)
      crashes.add(`RNMapsMapView: ${cause} moves to bounds before the map has a size`)
  }
  const moving = (command: string) => jest.fn((map: MapView) => noteMove(command, map))
  return asModule(MapView, {
    setCamera: jest.fn(),
    animateToRegion: moving('animateToRegion'),
    fitToCoordinates: moving('fitToCoordinates'),
  })
}

export function addNativeModules() {
  NativeModules.RNCWebViewModule = { shouldStartLoadWithLockIdentifier: jest.fn() }
  NativeModules.RNMapsAirModule = { getMapBoundaries: jest.fn() }
  NativeModules.Networking.clearCookies = jest.fn()
}
