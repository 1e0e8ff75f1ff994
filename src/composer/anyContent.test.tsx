import { act, fireEvent, screen } from '@testing-library/react-native'
import { crashReports } from '@/platform/crashReports'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import type { SandboxRequest } from '../../sandbox/core/answers'
import { layouts } from '../../sandbox/layouts/layouts'
import { sites } from '../../sandbox/regions/sites'
import type { Layout as LayoutData, WidgetNode } from './layout'
import { Layout } from './Layouts'
import { readLayout } from './readLayout'
import { widgets } from './registry'

type Fields = Record<string, unknown>

// This sandbox page holds one of every widget. Add each new widget to it.
const request = {
  path: '/api/composer/playground',
  origin: 'http://localhost',
  site: sites[0],
  shopper: {},
} as SandboxRequest
const { layout } = JSON.parse(layouts(request).body ?? '') as { layout: LayoutData }

const withDescendants = (node: WidgetNode): WidgetNode[] => [
  node,
  ...(node.children ?? []).flatMap(withDescendants),
]
const nodes = layout.widgets.flatMap(withDescendants)

const wrong = [undefined, null, 5, {}, 'wrong']

/** Returns copies of a value, each with a different field corrupted. Lists keep only their first entry. */
function spoil(value: unknown): unknown[] {
  if (Array.isArray(value)) return [null, ...spoil(value[0])].map((entry) => [entry])
  if (typeof value !== 'object' || value === null) return []
  return Object.entries(value).flatMap(([key, field]) =>
    [...wrong, ...spoil(field)].map((spoilt) => ({ ...value, [key]: spoilt })),
  )
}

/** Builds a page that holds every corrupted variant of a widget, for each of the widget's types. */
function spoiltPage(name: string) {
  const values: Fields = {}
  const samples = new Map(
    nodes.filter((node) => node.name === name).map((node) => [node.properties?.type, node]),
  )
  const children = [...samples.values()].flatMap(({ properties, translations, resolveParamRefs = {} }) => {
    const data = Object.entries(resolveParamRefs).map(([key, at]) => [key, layout.resolveParamValues?.[at]])
    const accessibility = { label: '', hint: '', testID: '' }
    const sample = {
      properties: { accessibility, ...properties },
      translations,
      data: Object.fromEntries(data) as Fields,
    }
    return (spoil(sample) as { data?: Fields }[]).map((spoilt) => {
      const refs = Object.entries(spoilt.data ?? {}).map(([key, value]) => {
        const at = `${key} ${Object.keys(values).length}`
        values[at] = value
        return [key, at]
      })
      return { ...spoilt, name, resolveParamRefs: Object.fromEntries(refs) as Fields }
    })
  })
  return readLayout({ widgets: [{ name: 'container', children }], resolveParamValues: values })
}

/** Lists the view props that would crash the app on Android, where no error boundary helps. */
const fatalValues = () =>
  screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string').flatMap(({ type, props }) =>
    Object.entries(props as Fields)
      .filter(([name, value]) =>
        ['testID', 'accessibilityLabel', 'accessibilityHint'].includes(name) ||
        (String(type) === 'TextInput' && name === 'placeholder')
          ? typeof (value ?? '') !== 'string'
          : ['bbWidth', 'bbHeight'].includes(name) && typeof value === 'string' && !/^\d/.test(value),
      )
      .map(([name, value]) => `${String(type)} ${name}: ${JSON.stringify(value)}`),
  )

/** Lists the texts, shown or read out, into which a missing value has found its way. */
const textsOfNothing = () =>
  screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string')
    .flatMap(({ props, children }) => [
      ...children,
      props.accessibilityLabel as unknown,
      props.accessibilityHint as unknown,
    ])
    .filter((text) => typeof text === 'string' && /\b(null|undefined)\b/.test(text))

afterEach(() => jest.useRealTimers())

// Besides these assertions, the test fails when a press or a timer throws, or when a rejection is unhandled.
it.each(Object.keys(widgets))(
  'the widget "%s" does not crash on invalid content, nor when it is pressed',
  async (name) => {
    jest.useFakeTimers()
    const complain = jest.spyOn(console, 'error')
    const report = jest.spyOn(crashReports, 'capture')
    jest.spyOn(console, 'warn').mockReturnValue(undefined)
    jest.spyOn(logSink, 'error').mockReturnValue(undefined)

    const page = spoiltPage(name)
    expect(page?.widgets[0]?.children).not.toEqual([])
    renderApp(<>{page && <Layout layoutData={page} />}</>)
    await act(() => jest.advanceTimersByTimeAsync(1000))
    expect(fatalValues()).toEqual([])
    expect(textsOfNothing()).toEqual([])
    screen.UNSAFE_root.findAll(
      ({ type, props }) => typeof type === 'string' && typeof props.onClick === 'function',
    ).forEach((pressable) => fireEvent.press(pressable))
    await act(() => jest.advanceTimersByTimeAsync(3000))

    expect(report.mock.calls).toEqual([])
    expect(complain.mock.calls).toEqual([])
  },
  30_000,
)
