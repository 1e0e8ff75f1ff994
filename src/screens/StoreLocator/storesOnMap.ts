import { placeOf } from '@/stores/storeInformation'
import type { GetStoreLocationsQuery } from './GetStoreLocations.generated'

type Answered = NonNullable<
  NonNullable<NonNullable<GetStoreLocationsQuery['storeLocations']>['locations']>[number]
>
export type StoreLocation = Answered & { id: string }

/** Returns the stores that can be shown: those with an id and coordinates. */
export const storesOnMap = (data: GetStoreLocationsQuery | undefined) =>
  (data?.storeLocations?.locations ?? []).flatMap((store) => {
    const place = store && placeOf(store)
    return store?.id && place ? { store: { ...store, id: store.id }, place } : []
  })
