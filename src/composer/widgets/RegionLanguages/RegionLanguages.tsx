import { useState } from 'react'
import { View } from 'react-native'
import { textOf, type Accessibility, type PressProperties } from '@/composer/pressOf'
import type { WidgetProps } from '@/composer/widget'
import { eventBus } from '@/events/eventBus'
import { goBack, navigate } from '@/navigation/service/navigationService'
import { isRouteOpen, openAlone } from '@/navigation/service/openAnew'
import { openLink } from '@/navigation/service/openLink'
import { MainStackScreens, MainTabsScreens } from '@/navigation/service/routes'
import { useLocalisation, type Locales } from '@/regional/locales'
import { getOnboardingCompleted } from '@/regional/onboarding'
import { bareColumn } from '@/theme/pageColumn'
import { Spacing } from '@/theme/sizes'
import type { ButtonProps } from '../Button/Button'
import { Title } from '../Title/Title'
import type { TextProperties } from '../Text/TextWidget'
import { ButtonRegionSelect } from './ButtonRegionSelect'
import { Region } from './Region'
import { getIcons, getIsItemSelected, nameOf, regionsOf, type RegionIcon } from './regions'
import { WarningModal, type ModalProperties } from './WarningModal'

type RegionProperties = {
  title: TextProperties
  icons: RegionIcon[]
  button: Pick<PressProperties, 'link' | 'action'> & {
    text?: string
    /** The text that is shown while the selected region is the current one. */
    disabledText?: string
    type?: ButtonProps['type']
    accessibility?: Accessibility
  }
  /** Asks for confirmation before the region changes. The button's action opens it. */
  modal: ModalProperties
}

type RegionLanguagesProps = Partial<Pick<WidgetProps<RegionProperties>, 'properties' | 'resolveParamValues'>>

/**
 * The first choice of a country leads to the onboarding. But a shopper whose first start could not offer that choice has
 * been through the onboarding by now.
 */
const isDone = (link: string) => /\bonboarding\b/.test(link) && getOnboardingCompleted()

/**
 * Runs once the new region's screens are mounted. This widget is unmounted by then, unless only the language changed.
 */
function leave(modalId: string | undefined, link: string | undefined) {
  if (!modalId) return void openLink(!link || isDone(link) ? 'home' : link)
  eventBus.emit('toggleModal', { id: modalId })
  goBack()
  // If a link has led the shopper past the onboarding, the new region's screens begin with it and not with the tabs.
  if (isRouteOpen(MainStackScreens.MAIN_TABS)) navigate(MainTabsScreens.HOME)
  else openAlone(MainStackScreens.MAIN_TABS)
}

/** Lets the shopper choose another country or language. */
export function RegionLanguages({ properties, resolveParamValues }: RegionLanguagesProps) {
  const { locales } = useLocalisation()
  const { title, icons, button, modal } = properties ?? {}
  const modalId = modal?.modalId
  const [selectedLocales, setSelectedLocales] = useState(locales)
  const [isDisabled, setDisabled] = useState(button?.action?.type === 'toggleModal')
  const [loading, setLoading] = useState(false)

  const regions = regionsOf(resolveParamValues?.locations_2_0_0?.data)
  if (!regions.length) return null

  const select = (region: Locales) => {
    setSelectedLocales(region)
    if (modalId) setDisabled(getIsItemSelected(region, locales))
  }
  const keepCurrent = () => {
    select(locales)
    eventBus.emit('toggleModal', { id: modalId ?? '' })
  }
  const confirm = () => {
    setLoading(true)
    eventBus.emit('regionChanged', {
      selectedLocales,
      onRegionChangeComplete() {
        setLoading(false)
        leave(modalId, button?.link)
      },
    })
  }

  return (
    <View style={{ marginTop: 'auto', paddingTop: Spacing.M }}>
      <Title properties={title} />
      <View
        accessibilityRole="radiogroup"
        aria-label={textOf(title?.text)}
        style={{ marginBottom: Spacing.ML }}
      >
        {regions.map((region) => (
          <Region
            key={`${region.languageCode}-${region.countryCode}`}
            testID="select-region-item"
            text={nameOf(region)}
            icon={{ url: getIcons(icons, region.countryCode) }}
            isSelected={getIsItemSelected(selectedLocales, region)}
            onPress={() => select(region)}
          />
        ))}
      </View>
      <View style={bareColumn}>
        <ButtonRegionSelect
          testID="region-select-button"
          text={isDisabled ? button?.disabledText : button?.text}
          type={button?.type}
          accessibilityLabel={button?.accessibility?.label}
          accessibilityHint={button?.accessibility?.hint}
          link={button?.link}
          action={button?.action}
          disabled={isDisabled}
          loading={loading}
          onPress={confirm}
        />
      </View>
      {modal && modalId && (
        <WarningModal
          modal={modal}
          button={button}
          onPressLink={keepCurrent}
          onPressCTA={confirm}
          loading={loading}
        />
      )}
    </View>
  )
}
