import { placeOf } from '@/stores/storeInformation'
import type { GetStoreLocationsQuery } from './GetStoreLocations.generated'

type Answered = NonNullable<
  NonNullable<NonNullable<GetStoreLocationsQuery['storeLocations']>['locations']>[number]
>
export type StoreLocation = Answered & { id: string }

/** Those that can be shown: with an id and a place. */
export const storesOnMap = (data: GetStoreLocationsQuery | undefined) =>
  (data?.storeLocations?.locations ?? []).flatMap((store) => {
    const place = store && placeOf(store)
    return store?.id && place ? { store: { ...store, id: store.id }, place } : []
  })
