/*
 * Draws the field with which one knob of a story is edited. `KnobField` picks the field by the
 * kind of the knob, and each field passes its edits to `editKnob`. The fields take the value of
 * the knob into their own state only when they mount, so a different knob needs a new React key. A
 * text field also keeps what was typed, which may differ from the value of the knob while the text
 * is not valid.
 */
import { useState } from 'react'
import { Switch, View } from 'react-native'
import { switchColours } from '@/platform/switchColours'
import { Text } from '@/components/Text/Text'
import { TextInput } from '@/components/TextInput/TextInput'
import { Touchable } from '@/components/Touchable/Touchable'
import { pressKey } from '@/platform/pressKey'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { FontWeight } from '@/theme/typeScale'
import { editKnob, type Knob } from './catalogue'
import { textOf, valueOf } from './knobText'
import { look } from './look'
import { Slider } from './Slider'
import { written } from './written'

/**
 * Beside a slider the input starts at 80 points and does not grow, so the slider gets the rest of
 * the row.
 */
const sheet = createStyles({
  field: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { fontWeight: FontWeight.SEMI_BOLD },
  besides: { flex: 1 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  option: {
    minWidth: 44,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
  },
  chosen: { backgroundColor: Colours.INTERACTIVE, borderColor: Colours.INTERACTIVE },
  chosenText: { color: { light: Colours.WHITE, dark: Colours.BODY } },
  swatch: { width: 40, height: 40, borderWidth: 1, borderRadius: 10 },
  input: { flexShrink: 1 },
  besideSlider: { flexGrow: 0, width: 80 },
  wrong: { borderColor: Colours.ERROR },
})

// This extends an option's 32 points to a full touch target.
const touchArea = { top: 6, bottom: 6 }

/**
 * The slider, the swatch and the options add a suffix to this id, for example
 * `catalogue-knob-stars-slider`.
 */
const testId = ({ label }: Knob) => `catalogue-knob-${label}`

type FieldProps<K extends Knob = Knob> = { knob: K }

/**
 * With `isBeside` the label takes the free width of its row and so pushes the control to the far
 * end. The controls carry the label again for screen readers.
 */
function Label({ knob, isBeside }: FieldProps & { isBeside?: boolean }) {
  const styles = useStyles(sheet)
  const looks = useStyles(look)
  return <Text style={[looks.text, styles.label, isBeside && styles.besides]}>{knob.label}</Text>
}

/** The field keeps its own state, so that an edit re-renders only the field and the story. */
function useValue(knob: Knob) {
  // The knob gives only the initial value. Later renders ignore `knob.value`, so `edit` has to
  // update both places.
  const [value, setValue] = useState(knob.value)
  const edit = (next: unknown) => {
    setValue(next)
    editKnob(knob, next)
  }
  return [value, edit] as const
}

function BooleanField({ knob }: FieldProps) {
  const styles = useStyles(sheet)
  const [value, edit] = useValue(knob)
  return (
    <View style={styles.row}>
      <Label knob={knob} isBeside />
      <Switch
        testID={testId(knob)}
        accessibilityLabel={knob.label}
        value={Boolean(value)}
        onValueChange={edit}
        {...switchColours(Colours.BRAND_PRIMARY)}
      />
    </View>
  )
}

/**
 * Shows each option as a radio button. The label is only for display and for the key, while `edit`
 * gets the option itself, so a number or null reaches the story with its type. Labels must differ
 * within a knob, as they are the React keys.
 */
function SelectField({ knob }: FieldProps<Extract<Knob, { kind: 'select' }>>) {
  const styles = useStyles(sheet)
  const looks = useStyles(look)
  const [value, edit] = useValue(knob)
  // Both forms become pairs of label and value. The array ['red'] gives ['red', 'red'], and the
  // object { zero: 0 } gives ['zero', 0]. Array options that are not strings get their label from
  // `written`.
  const options: [string, unknown][] = Array.isArray(knob.options)
    ? knob.options.map((option: unknown) => [typeof option === 'string' ? option : written(option), option])
    : Object.entries(knob.options)
  // A story's default may be a separate object that equals an option, so options are also compared by content.
  const same = options.findIndex(([, option]) => Object.is(option, value))
  // An identical option wins over one that is merely written alike. If neither search finds one,
  // this is -1 and no option is checked.
  const chosen = same < 0 ? options.findIndex(([, option]) => written(option) === written(value)) : same
  return (
    <View style={styles.field}>
      <Label knob={knob} />
      <View
        testID={testId(knob)}
        accessibilityRole="radiogroup"
        accessibilityLabel={knob.label}
        style={styles.options}
      >
        {options.map(([label, option], i) => (
          <Touchable
            key={label}
            touchableTestId={`${testId(knob)}-${label}`}
            accessibilityRole="radio"
            aria-checked={i === chosen}
            hitSlop={touchArea}
            onPress={() => edit(option)}
            {...pressKey(' ', () => edit(option))}
            style={[styles.option, looks.line, i === chosen && styles.chosen]}
          >
            <Text style={[looks.text, i === chosen && styles.chosenText]}>{label || '""'}</Text>
          </Touchable>
        ))}
      </View>
    </View>
  )
}

/**
 * Edits numbers, colours, objects and other knobs that are neither boolean nor select as text. The
 * slider goes through `type` as well, so that the text, the knob and the error mark stay in step.
 */
function TextField({ knob }: FieldProps) {
  const styles = useStyles(sheet)
  const looks = useStyles(look)
  const [typed, setTyped] = useState(() => textOf(knob))
  // The text is kept even if it cannot be read, since a value such as {"name": "eve"} passes
  // through invalid states while it is typed. Only a readable text reaches the knob.
  const type = (text: string) => {
    setTyped(text)
    const read = valueOf(knob, text)
    // The result is an object around the value, so this check also lets through values such as 0,
    // null and the empty string.
    if (read) editKnob(knob, read.value)
  }
  // This is worked out from the text at each render, so the mark goes away as soon as the text can
  // be read again.
  const isWrong = !valueOf(knob, typed)
  // The slider and the swatch below show `knob.value` and not the typed text, so an unreadable
  // text does not disturb them.
  const slider = knob.kind === 'number' && knob.limits.slider ? knob.limits : undefined
  // This is decided once, because a field that becomes multiline during typing loses the focus.
  const [isMultiline] = useState(knob.kind === 'object' || typed.length > 40)
  // An object's field grows with its text up to 12 lines: 5 lines of text give 5, and 20 give 12.
  // Other long texts get 3.
  const lines = knob.kind === 'object' ? typed.split('\n').length : 3
  return (
    <View style={styles.field}>
      <Label knob={knob} />
      <View style={styles.row}>
        {slider && (
          <Slider
            testID={`${testId(knob)}-slider`}
            value={Number(knob.value)}
            limits={slider}
            onSlide={(value) => type(String(value))}
          />
        )}
        {knob.kind === 'color' && (
          <View
            testID={`${testId(knob)}-swatch`}
            style={[styles.swatch, looks.line, { backgroundColor: String(knob.value) }]}
          />
        )}
        <TextInput
          inputTestId={testId(knob)}
          accessibilityLabel={knob.label}
          value={typed}
          onChangeText={type}
          // On blur the field shows the value that the story actually has, which is clamped to the limits.
          onBlur={() => knob.kind === 'number' && setTyped(textOf(knob))}
          keyboardType={knob.kind === 'number' ? 'numbers-and-punctuation' : 'default'}
          autoCapitalize="none"
          autoCorrect={false}
          enablesReturnKeyAutomatically={false}
          multiline={isMultiline}
          numberOfLines={isMultiline ? Math.min(lines, 12) : 1}
          style={[styles.input, slider && styles.besideSlider, isWrong && styles.wrong]}
          inputStyle={looks.input}
        />
      </View>
      {isWrong && <Text style={looks.failure}>Not valid. The story keeps the value before.</Text>}
    </View>
  )
}

/**
 * The kind decides which component is mounted, and each has its own hooks. Kinds without a branch
 * here get the text field.
 */
export function KnobField({ knob }: FieldProps) {
  if (knob.kind === 'boolean') return <BooleanField knob={knob} />
  if (knob.kind === 'select') return <SelectField knob={knob} />
  return <TextField knob={knob} />
}
