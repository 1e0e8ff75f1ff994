import { use, useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react'
import { View, type ViewInstance } from 'react-native'
import { coordinatesOf, useSearchPoint } from '@/checkout/collection'
import { ErrorMessage } from '@/components/ErrorMessage/ErrorMessage'
import { FormError } from '@/components/Form/FormError'
import { FormGroup } from '@/components/Form/FormGroup'
import { GhostLoaderCollectionOptions } from '@/components/GhostLoader/GhostLoaderCollectionOptions'
import { LiveRegion } from '@/components/LiveRegion/LiveRegion'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { ScrollViewContext } from '@/components/ScrollView/waypoints'
import { StaticAlert, StaticAlertType } from '@/components/StaticAlert/StaticAlert'
import { Text } from '@/components/Text/Text'
import type { Position } from '@/platform/geolocation/types'
import { moveFocus } from '@/platform/moveFocus'
import { translateTemplate } from '@/regional/translation'
import { openStoreOf } from '@/stores/openStoreOf'
import { sayStoresFound } from '@/stores/sayStoresFound'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { present } from '@/utils/present'
import { useOnMount } from '@/utils/useOnMount'
import { LocalitySearch } from '../LocalitySearch/LocalitySearch'
import { UseLocationButton } from '../UseLocationButton/UseLocationButton'
import { CollectionOption } from './CollectionOption'
import {
  useGetCheckoutCollectionOptionsQuery,
  type GetCheckoutCollectionOptionsQuery,
} from './GetCheckoutCollectionOptions.generated'

/** The id of the waypoint at the search and at the error that no place is chosen. */
const COLLECTION_SEARCH = 'collection-search'

type CollectionOptionsProps = {
  /** Moves the focus to the search. */
  innerRef?: Ref<{ focus(): void }>
  checkoutId: string
  selectedOption: string
  /** Called with an empty id when the chosen place is no longer in the list. */
  onSelectOption(id: string): void
  resetErrors?: () => void
  /** The error that no place is chosen. It is shown above the list, because nobody would see it below ten places. */
  error?: string
}

type OptionListProps = Pick<CollectionOptionsProps, 'selectedOption' | 'onSelectOption'> & {
  options: GetCheckoutCollectionOptionsQuery['checkoutCollectionOptions']
}

/** The message brings its own margins. */
const outset = { marginHorizontal: -SPACING_OUTSIDE }

function OptionList({ options, selectedOption, onSelectOption }: OptionListProps) {
  // The list is mounted anew for each search.
  useOnMount(() => sayStoresFound(present(options).length))
  if (!options?.length) {
    return (
      <StaticAlert
        type={StaticAlertType.ALERT}
        text={translateTemplate`No collection locations found. Please try again.`}
        staticAlertTestId="collection-form-no-results"
      />
    )
  }
  return (
    <View accessibilityRole="radiogroup" style={{ gap: Spacing.M }}>
      {present(options).map(
        ({ id, price, timeWindow, storeDetails }) =>
          id && (
            <CollectionOption
              key={id}
              id={id}
              active={id === selectedOption}
              name={storeDetails?.name}
              address={storeDetails?.address}
              distance={storeDetails?.distance}
              price={Number(price?.amount) || null}
              collectFrom={timeWindow?.from}
              onSelectOption={onSelectOption}
              onPressLink={() => openStoreOf({ storeDetails })}
            />
          ),
      )}
    </View>
  )
}

/** Finds places near the shopper, or near a town, where the order can be collected. */
export function CollectionOptions(props: CollectionOptionsProps) {
  const { checkoutId, onSelectOption } = props
  const { point, searchTown, searchHere } = useSearchPoint()
  const isSkipped = !checkoutId || !point
  const { data, loading, error, refetch } = useGetCheckoutCollectionOptionsQuery({
    variables: { checkoutId, coordinates: coordinatesOf(point) },
    skip: isSkipped,
    fetchPolicy: 'no-cache',
  })
  // A missing list is a failure, not an empty list.
  const options = error ? undefined : data?.checkoutCollectionOptions
  const hasFailed = !isSkipped && !loading && !options
  const readAgain = () => void refetch()

  // The chosen place may be missing in the new answer, or there may be none.
  const dropUnlisted = useEffectEvent(() => {
    const isListed = options?.some((option) => option?.id === props.selectedOption) ?? !hasFailed
    if (props.selectedOption && !loading && !isListed) onSelectOption('')
  })
  useEffect(() => dropUnlisted(), [options, loading])

  // The search is the form's last field, so the towns would often appear beneath the button or the keyboard.
  const { scrollToWaypoint } = use(ScrollViewContext)
  const revealTowns = (isShowing: boolean) => {
    if (isShowing) scrollToWaypoint(COLLECTION_SEARCH)
  }
  const search = useRef<ViewInstance>(null)
  useImperativeHandle(props.innerRef, () => ({
    // The search field itself would open the keyboard over the places that are listed already.
    focus() {
      scrollToWaypoint(COLLECTION_SEARCH)
      if (search.current) moveFocus(search.current)
    },
  }))

  // A new search clears the selection, so that the order cannot go to a place that is no longer on screen.
  const town = (latitude: number, longitude: number) => {
    // Searching for the same place does not change the query's variables, so a failed search is refetched explicitly.
    if (hasFailed && point?.latitude === latitude && point.longitude === longitude) readAgain()
    searchTown(latitude, longitude)
    onSelectOption('')
  }
  const here = (position?: Position) => {
    if (!searchHere(position)) return
    onSelectOption('')
    props.resetErrors?.()
  }

  return (
    <>
      <FormGroup.Item fullWidth>
        <Text fontStyle={FontStyle.EXTRA_LARGE} textTestId="collection-form-title" accessibilityRole="header">
          {translateTemplate`Find a pickup location`}
        </Text>
      </FormGroup.Item>
      <FormGroup.Item fullWidth>
        <UseLocationButton onReceiveLocation={here} />
      </FormGroup.Item>
      <FormGroup.Item fullWidth>
        <Text
          fontStyle={FontStyle.EXTRA_SMALL}
          textTestId="collection-form-break-test"
          style={{ textAlign: 'center' }}
        >
          {translateTemplate`or`}
        </Text>
      </FormGroup.Item>
      <FormGroup.Item fullWidth>
        <ScrollView.Waypoint id={COLLECTION_SEARCH}>
          <View ref={search} collapsable={false}>
            <LocalitySearch onSelect={town} onShowResults={revealTowns} error={props.error} />
            <LiveRegion>
              <FormError error={props.error} formErrorTestId="collection-form-option-error" />
            </LiveRegion>
          </View>
        </ScrollView.Waypoint>
      </FormGroup.Item>
      {!isSkipped && (
        <FormGroup.Item fullWidth>
          {loading && !data ? (
            <GhostLoaderCollectionOptions />
          ) : options ? (
            <OptionList
              options={options}
              selectedOption={props.selectedOption}
              onSelectOption={onSelectOption}
            />
          ) : (
            <View style={outset}>
              <ErrorMessage onAction={readAgain} />
            </View>
          )}
        </FormGroup.Item>
      )}
    </>
  )
}
