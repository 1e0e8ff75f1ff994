/*
 * Draws the panels for the knobs and the logged actions of the open story, and the switches that
 * show or hide them. The data lives in the catalogue module, outside React, so each part
 * subscribes to the matching event and reads the data while it renders. Which panels are shown is
 * decided by the caller, which passes the same kind of set to `PanelSwitches` and `Panels`.
 */
import { useSyncExternalStore } from 'react'
import { ScrollView, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { FontWeight } from '@/theme/typeScale'
import { actionLogged, actionsOfStory, knobs, knobsChanged, storyOpened } from './catalogue'
import { KnobField } from './KnobField'
import { look } from './look'

const sheet = createStyles({
  switches: { flexDirection: 'row' },
  switch: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  shown: { borderBottomColor: Colours.INTERACTIVE },
  bold: { fontWeight: FontWeight.BOLD },
  panel: { flex: 1 },
  content: { padding: 12, gap: 16 },
  second: { borderTopWidth: 1 },
})

function Knobs() {
  const styles = useStyles(look)
  // The returned value is not needed. The subscription renders the panel again, since React does
  // not notice changes in `knobs` by itself.
  useSyncExternalStore(knobsChanged.listen, knobsChanged.read)
  if (!knobs.size) return <Text style={styles.small}>This story has no knobs.</Text>
  // The next story may have a knob of the same name.
  return [...knobs].map(([key, knob]) => <KnobField key={`${storyOpened.read()} ${key}`} knob={knob} />)
}

function Actions() {
  const styles = useStyles(look)
  useSyncExternalStore(actionLogged.listen, actionLogged.read)
  const actions = actionsOfStory()
  if (!actions.length) return <Text style={styles.small}>What the story calls is written here.</Text>
  // `!!args` turns an empty text into false, because React Native expects strings to be inside a
  // Text.
  return actions.map(({ id, name, args }) => (
    <View key={id} testID={`catalogue-action-${name}`}>
      <Text style={styles.text}>{name}</Text>
      {!!args && (
        <Text selectable style={styles.small}>
          {args}
        </Text>
      )}
    </View>
  ))
}

/**
 * The keys serve as names, labels and type at once.
 */
const panels = { Knobs, Actions }
export type PanelName = keyof typeof panels
/**
 * This order holds for the switches and the panels alike. A new panel must be added here too, as
 * the type does not demand that the list is complete.
 */
export const panelNames: readonly PanelName[] = ['Knobs', 'Actions']

/**
 * This is a component of its own, so that a newly logged action renders the number again and not
 * the whole row of switches.
 */
function Count({ of }: { of: PanelName }) {
  const styles = useStyles(look)
  // The snapshot is a plain number, so React skips the render when an event leaves the count as it
  // was.
  const count = useSyncExternalStore(of === 'Knobs' ? knobsChanged.listen : actionLogged.listen, () =>
    of === 'Knobs' ? knobs.size : actionsOfStory().length,
  )
  // A count of 0 is shown as nothing.
  return <Text style={styles.small}>{count || ''}</Text>
}

type Shown = { shown: ReadonlySet<PanelName> }

export function PanelSwitches({ shown, onSwitch }: Shown & { onSwitch(name: PanelName): void }) {
  const styles = useStyles(sheet)
  const looks = useStyles(look)
  return (
    <View style={styles.switches}>
      {panelNames.map((name) => (
        <Touchable
          key={name}
          accessibilityRole="button"
          accessibilityLabel={name}
          aria-expanded={shown.has(name)}
          onPress={() => onSwitch(name)}
          style={[styles.switch, shown.has(name) && styles.shown]}
        >
          <Text style={[looks.text, shown.has(name) && [looks.accent, styles.bold]]}>{name}</Text>
          <Count of={name} />
        </Touchable>
      ))}
    </View>
  )
}

export function Panels({ shown }: Shown) {
  const styles = useStyles(sheet)
  const looks = useStyles(look)
  // Filtering the fixed list keeps the order independent of the order in which panels were opened.
  // The index counts only shown panels, so a panel that stands alone has no dividing line above
  // it.
  return panelNames
    .filter((name) => shown.has(name))
    .map((name, i) => {
      // JSX takes only a capitalised name as a component held in a variable.
      const Content = panels[name]
      return (
        <ScrollView
          key={name}
          keyboardShouldPersistTaps="handled"
          style={[styles.panel, i > 0 && [styles.second, looks.line]]}
          contentContainerStyle={styles.content}
        >
          <Content />
        </ScrollView>
      )
    })
}
