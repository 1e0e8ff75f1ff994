/*
 * Puts many form and content components together in two catalogue stories, with Dutch texts, some
 * of them long. `Form` keeps what is typed and chosen in its own state and feeds it back to the
 * fields, while `Second` has no state and passes fixed props. Error, disabled and completed states
 * are set by hand through props, so they do not depend on what is entered.
 */
import { group } from '@catalogue'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { ActionSheetScreen } from '../ActionSheetScreen/ActionSheetScreen'
import { Accordion } from '../Accordion/Accordion'
import { Button } from '../Button/Button'
import { ButtonGroup } from '../ButtonGroup/ButtonGroup'
import { FauxFormInput } from '../FauxFormInput/FauxFormInput'
import { FormCheckBox } from '../Form/FormCheckBox'
import { FormError } from '../Form/FormError'
import { FormGroup } from '../Form/FormGroup'
import { FormInput } from '../Form/FormInput'
import { KeyValue } from '../KeyValue/KeyValue'
import { OptionsDropdown } from '../OptionsDropdown/OptionsDropdown'
import { RadioButton } from '../Radio/RadioButton'
import { RatingInput } from '../RatingInput/RatingInput'
import { RequestButton } from '../RequestButton/RequestButton'
import { SearchForm } from '../SearchForm/SearchForm'
import { StaticAlert } from '../StaticAlert/StaticAlert'
import { SummaryCard } from '../SummaryCard/SummaryCard'
import { SwitchText } from '../SwitchText/SwitchText'
import { Text } from '../Text/Text'
import { FontStyle } from '@/theme/typeScale'

/**
 * Apart from the disabled postcode field, whose value is a literal, the inputs read their value
 * from state and write it back through a handler. The error texts are constants, so they are still
 * passed after a valid entry.
 */
function Form() {
  // Only `email` has a value at first. The keys `a`, `b`, `c` and `e` read as undefined until
  // their field reports a text.
  const [v, setV] = useState<Record<string, string>>({ email: 'bartholomeus.vandenbroeckhoven@voorbeeld.example.com' })
  // Returns the change handler for one key. `set('a')` called with 'Jo' stores the old entries
  // plus `a: 'Jo'`. The spread is needed because the state setter replaces the whole object, and
  // the other fields would lose their text without it. The copy is made from the `v` of the
  // handler's own render, so two changes before the next render would keep only the last.
  const set = (k: string) => (t: string) => setV({ ...v, [k]: t })
  // The checkbox has `error` set all the time, so ticking it changes `news` but not that prop.
  const [news, setNews] = useState(false)
  // Holds the `value` of the active radio button. Both buttons get `setWay` itself as `onPress`,
  // which relies on the button passing its value, and both compare `way` with their own value, so
  // at most one is active.
  const [way, setWay] = useState('home')
  // The action's promise stays pending for 1.5 seconds and then resolves; no request is sent.
  return (
    <ActionSheetScreen
      analyticsName={null}
      actionSheetScreenTestId="scratch"
      actions={<RequestButton type="primary" buttonText="Doorgaan naar bezorging" onPress={() => new Promise((r) => setTimeout(r, 1500))} requestButtonTestId="go" />}
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        <ButtonGroup style={{ marginBottom: 16 }}>
          <RadioButton value="home" title="Thuisbezorging" active={way === 'home'} onPress={setWay} radioButtonTestId="r1">
            <Text fontStyle={FontStyle.SMALL}>Morgen in huis</Text>
          </RadioButton>
          <RadioButton value="store" title="Ophalen in de winkel" active={way === 'store'} onPress={setWay} radioButtonTestId="r2">
            <Text fontStyle={FontStyle.SMALL}>Gratis</Text>
          </RadioButton>
        </ButtonGroup>
        <FormGroup formGroupTestId="g">
          <FormGroup.Item fullWidth>
            <FormInput label="E-mailadres" required value={v.email} onChangeText={set('email')} formInputTestId="email" error="Vul een geldig e-mailadres in, zoals naam@voorbeeld.nl" />
          </FormGroup.Item>
          <FormGroup.Item>
            <FormInput label="Voornaam" required value={v.a} onChangeText={set('a')} placeholder="Voornaam" formInputTestId="a" />
          </FormGroup.Item>
          <FormGroup.Item>
            <FormInput label="Achternaam" required value={v.b} onChangeText={set('b')} placeholder="Achternaam" error="Vul je achternaam in" formInputTestId="b" />
          </FormGroup.Item>
          <FormGroup.Item>
            <FormInput label="Huisnummertoevoeging" value={v.c} onChangeText={set('c')} formInputTestId="c" />
          </FormGroup.Item>
          <FormGroup.Item>
            <FormInput label="Postcode" disabled value="3511 LX" formInputTestId="d" />
          </FormGroup.Item>
          <FormGroup.Item fullWidth>
            <FormInput label="Bezorginstructies" multiline numberOfLines={3} value={v.e} onChangeText={set('e')} placeholder="Bijvoorbeeld: bij de buren op nummer 12" formInputTestId="e" />
          </FormGroup.Item>
          <FormGroup.Item fullWidth>
            <FormCheckBox value={news} onChange={setNews} label="Ja, stuur mij de nieuwsbrief met persoonlijke aanbiedingen van Fernhall" formCheckBoxContainerTestId="news" error />
            <FormError error="Vink dit aan om door te gaan" />
          </FormGroup.Item>
        </FormGroup>
      </ScrollView>
    </ActionSheetScreen>
  )
}

/**
 * Components that occur twice differ in state, such as a complete summary card beside one with an
 * error, and a disabled radio button beside an active one with an error.
 */
function Second() {
  // The `fail` button gets a rejected promise on each press, which exercises its failure path
  // without a backend. The switch has a fixed `value` and an empty handler, so a press does not
  // change what is passed to it.
  return (
    <ScrollView>
      <SearchForm a11yLabel="Zoek" a11yHint="Zoekt" onSubmit={() => {}} placeholder="Postcode of straat" />
      <OptionsDropdown options={[{ value: '1', text: 'Oudegracht 12, 3511 LX Utrecht' }, { value: '2', text: 'Burgemeester van Nieuwenhuizenstraat 1234 bis A, 3511 LX Utrecht' }]} onPressItem={() => {}} optionsDropdownTestId="dd" />
      <View style={{ height: 16 }} />
      <SummaryCard title="Bezorgadres" onPressEdit={() => {}} complete summaryCardTestId="s1">
        <Text>Bartholomeus van den Broeckhoven</Text>
        <Text>Oudegracht 12, 3511 LX Utrecht</Text>
      </SummaryCard>
      <SummaryCard title="Aanvullende betaalgegevens wijzigen" onPressEdit={() => {}} error summaryCardTestId="s2">
        <Text>Nog niet ingevuld</Text>
      </SummaryCard>
      <Accordion accordionTestId="acc">
        <Accordion.Item title={<Text fontStyle={FontStyle.HEADING_FIVE}>Voedingswaarde-informatie en ingrediënten</Text>} accordionItemTestId="a1"><Text>Inhoud</Text></Accordion.Item>
        <Accordion.Item isExpanded title={<Text fontStyle={FontStyle.HEADING_FIVE}>Kortingscode</Text>} accordionItemTestId="a2"><Text>Inhoud van het tweede deel, dat open staat.</Text></Accordion.Item>
      </Accordion>
      <View style={{ paddingHorizontal: 10, gap: 10 }}>
        <StaticAlert type="alert" text="Deze winkel is vandaag eerder gesloten vanwege de feestdagen." staticAlertTestId="al" />
        <SwitchText text="Pushmeldingen ontvangen" value onChange={() => {}} switchTextTestId="sw" />
        <KeyValue keyString="Verwachte bezorgdatum van deze bestelling" keyValueTestId="kv"><Text>do 12 dec.</Text></KeyValue>
        <KeyValue keyString="E-mail" keyValueTestId="kv2"><Text>bartholomeus.vandenbroeckhoven@voorbeeld.example.com</Text></KeyValue>
        <FauxFormInput value="Elke 4 weken" onPress={() => {}} fauxFormTestId="faux" />
        <RatingInput label="Jouw waardering" required testID="ri" error="x" />
        <ButtonGroup>
          <Button text="Annuleren" variant="outlined" />
          <Button text="Toevoegen aan mandje" type="primary" />
        </ButtonGroup>
        <RequestButton buttonText="Kortingscode toepassen" onPress={() => Promise.reject(new Error('x'))} requestButtonTestId="fail" />
        <RadioButton value="x" disabled title="Niet beschikbaar" radioButtonTestId="rd"><Text>Morgen weer</Text></RadioButton>
        <RadioButton value="x" error active title="Met fout" radioButtonTestId="rd2"><Text>Kies een tijd</Text></RadioButton>
      </View>
    </ScrollView>
  )
}

// The stories return elements instead of calling the functions, so the hooks in `Form` belong to a
// component of its own, whose state starts afresh on each mount.
group('Components|Scratch8103').add('form', () => <Form />).add('second', () => <Second />)
