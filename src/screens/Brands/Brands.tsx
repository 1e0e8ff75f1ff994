/*
 * Shows the brand directory as an alphabetical list with a search field, and opens the listing of
 * the brand that is tapped. The query's answer is turned into sections, which the search field
 * filters by the typed text before handing them to the list. The overlay covers loading and
 * failure, and a directory without any sections counts as a failure too. A search that finds
 * nothing is a separate case, with its own message inside the page.
 */
import { View } from 'react-native'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import { AlphabetList, type AlphabetItem } from '@/components/AlphabetList/AlphabetList'
import { HorizontalScrollImages } from '@/components/HorizontalScrollImages/HorizontalScrollImages'
import { NoResultsIcon } from '@/components/icons/NoResultsIcon'
import { LiveRegion } from '@/components/LiveRegion/LiveRegion'
import { NoResults } from '@/components/NoResults/NoResults'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { Screen } from '@/components/Screen/Screen'
import { SearchFilter } from '@/components/SearchFilter/SearchFilter'
import { push } from '@/navigation/service/navigationService'
import { BrowseStackScreens } from '@/navigation/service/routes'
import { useAnnouncement } from '@/platform/screenReader'
import { useIsLow } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { GetBrandsDirectoryDocument, useGetBrandsDirectoryQuery } from './GetBrandsDirectory.generated'
import { brandsWith, sectionsOf } from './sections'

const fill = { flex: 1 }

/**
 * The listing expects the brand's text as `name`, so the label is renamed on the way.
 */
const handleOnPressSectionItem = ({ slug, label }: AlphabetItem) =>
  push(BrowseStackScreens.LISTING, { brand: { slug, name: label } })

/**
 * This is a component of its own so that the announcement is tied to its being on screen. It is
 * rendered only when a typed text has no matches, so a successful search announces nothing.
 */
function NoBrands() {
  const title = translateTemplate`Sorry, no results found`
  useAnnouncement(title)
  return <NoResults noResultsTestId="search-filter-no-results" Icon={NoResultsIcon} title={title} />
}

/** All brands under their initials. */
export function Brands() {
  // The refetch function doubles as the overlay's retry, which also serves an answer that arrived
  // without an error but with no directory.
  const { data, loading, error, refetch } = useGetBrandsDirectoryQuery(
    askAgainIfNull(GetBrandsDirectoryDocument),
  )
  // The empty object lets both names be read before there is an answer, or when the directory
  // object is null. They are then undefined.
  const { directory, content } = data?.brandsDirectory ?? {}
  // These are the unfiltered sections. The overlay judges failure by them, so a search without
  // matches never brings up the retry.
  const sections = sectionsOf(directory)
  // On a low screen the carousel is left out, which leaves its height to the search field and the
  // list.
  const isLow = useIsLow()
  return (
    <Screen analyticsName="Brands" screenTestId="brands-screen">
      <OverlayStatus
        loading={loading}
        hasFailed={Boolean(error) || !sections.length}
        onRetry={refetch}
        errorTestId="brands-screen-error"
        loaderTestId="listing-overlay-loader"
      >
        {!isLow && (
          // This wrapper keeps the carousel at its own height; without it, it would take half of the screen.
          <View>
            <HorizontalScrollImages items={content?.imageCarousel?.items?.filter((item) => item !== null)} />
          </View>
        )}
        <SearchFilter
          data={sections}
          compareFn={brandsWith}
          containerStyles={fill}
          renderList={(found, text) => (
            <View style={fill}>
              {found.length > 0 && (
                <AlphabetList
                  sections={found}
                  onPressSectionItem={handleOnPressSectionItem}
                  hideIndex={Boolean(text)}
                />
              )}
              {/* Without a text there is only no list yet. */}
              <LiveRegion style={!found.length && fill}>{!found.length && !!text && <NoBrands />}</LiveRegion>
            </View>
          )}
        />
      </OverlayStatus>
    </Screen>
  )
}
