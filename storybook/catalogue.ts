import type { ReactNode } from 'react'
import { createStore } from '@/platform/store'
import { within, type NumberLimits } from './numberLimits'
import { written } from './written'

type Render = () => ReactNode
type Decorator = (story: Render) => ReactNode
export type Story = { name: string; render: Render }
export type Group = { kind: string; decorators: Decorator[]; stories: Story[] }

/** The groups, in the order in which their modules load. */
export const groups = new Map<string, Group>()

/** Opens a group under a text such as "Components|Form/FormInput". A module that is loaded again replaces its group. */
export function group(kind: string) {
  const opened: Group = { kind, decorators: [], stories: [] }
  groups.set(kind, opened)
  // This refreshes the open story when its module is reloaded after an edit.
  queueMicrotask(storyOpened.emit)
  const chain = {
    /** The first decorator is the outermost. */
    addDecorator(decorator: Decorator) {
      opened.decorators.push(decorator)
      return chain
    },
    /** A second story of the same name takes the place of the first. */
    add(name: string, render: Render) {
      const at = opened.stories.findIndex((story) => story.name === name)
      opened.stories.splice(at < 0 ? opened.stories.length : at, at < 0 ? 0 : 1, { name, render })
      return chain
    },
  }
  return chain
}

export const draw = ({ decorators }: Group, { render }: Story): ReactNode =>
  decorators.reduceRight<Render>((story, decorator) => () => decorator(story), render)()

/** Each component subscribes only to the signal that it needs, so that logging an action never re-renders the story. */
function signal() {
  const count = createStore(0)
  return { read: count.get, listen: count.subscribe, emit: () => count.set(count.get() + 1) }
}

export const storyOpened = signal()
/** Remounts the open story and leaves its knobs as they are. */
export const storyRestarted = signal()
export const knobEdited = signal()
export const knobsChanged = signal()
export const actionLogged = signal()

type SelectOptions = Readonly<Record<string, unknown>> | readonly unknown[]
export type Knob = { label: string; value: unknown } & (
  | { kind: 'text' | 'boolean' | 'object' | 'color' }
  | { kind: 'number'; limits: NumberLimits }
  | { kind: 'select'; options: SelectOptions }
)

/** The knobs that the open story has read. */
export const knobs = new Map<string, Knob>()

export type OpenStory = { kind: string; name: string }
let open: OpenStory | undefined
export const openStory = () => open

/** Opens a story with its default knob values, even if it is already open. */
export function showStory(story: OpenStory | undefined): void {
  open = story
  knobs.clear()
  storyOpened.emit()
}

export function editKnob(knob: Knob, value: unknown): void {
  knob.value = value
  knobEdited.emit()
}

function read(knob: Knob): unknown {
  const key = `${knob.kind} ${knob.label}`
  const known = knobs.get(key)
  if (known) return known.value
  knobs.set(key, knob)
  // The panel is notified later, because it must not be updated while the story is rendering.
  queueMicrotask(knobsChanged.emit)
  return knob.value
}

// Call the knob functions while rendering a story, a decorator or a wrapper. The result has the type of the default.
export const text = (label: string, value: string) => read({ kind: 'text', label, value }) as string
export const boolean = (label: string, value: boolean) => read({ kind: 'boolean', label, value }) as boolean
export const number = (label: string, value: number, limits: NumberLimits = {}) =>
  read({ kind: 'number', label, value: within(value, limits), limits }) as number
export const color = (label: string, value: string) => read({ kind: 'color', label, value }) as string
/** Edited as JSON. */
export const object = <T>(label: string, value: T) => read({ kind: 'object', label, value }) as T
/** The options are a list of values, or a record from labels to values. The default need not be one of them. */
export const select = <T>(label: string, value: T, options: Readonly<Record<string, T>> | readonly T[]) =>
  read({ kind: 'select', label, value, options }) as T

type LoggedAction = { id: number; name: string; args: string; story: OpenStory | undefined }
const actionLog: LoggedAction[] = []
/** Newest first. */
export const actionsOfStory = () =>
  actionLog.filter(({ story }) => story?.kind === open?.kind && story?.name === open?.name)

let logged = 0
/** A callback that writes each call with its arguments into the log and does nothing else. */
export const action =
  (name: string) =>
  (...args: unknown[]): void => {
    actionLog.unshift({ id: ++logged, name, args: args.map(written).join(', '), story: open })
    actionLog.splice(50)
    actionLogged.emit()
  }
