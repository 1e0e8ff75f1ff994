/*
 * Answers the app's queries about stores and its search for a locality. Stores come from the list
 * already sorted by distance, are cut to the near ones and then to a page, and partsOf gives them
 * the shape that the app receives. Looking up one store by id also finds partner shops, which the
 * list of locations leaves out.
 */
import { json, type Route } from '../core/answers'
import type { Resolvers } from '../core/graphql'
import type { Site } from '../regions/sites'
import { NEAR, storesAround, storeWith, type Store } from './list'
import { placesLike } from './places'

/**
 * The charge is compared with undefined because 0 is a valid charge and still marks a partner
 * shop.
 */
function rangeOf({ charge }: Pick<Store, 'charge'>, isDutch: boolean) {
  if (charge !== undefined) return isDutch ? 'Afhaalpunt voor pakketten' : 'Hands out parcels'
  return isDutch ? 'Vitamines, voeding en verzorging' : 'Vitamins, food and beauty'
}

const partsOf = ({ latitude, longitude, ...store }: Store, { language }: Site) => ({
  id: store.id,
  name: store.name,
  contact: { phone: store.phone },
  address: { addressLines: store.addressLines, city: store.city, zipCode: store.zipCode },
  rangeDescription: rangeOf(store, language.languageCode === 'nl'),
  weeklyOpening: store.hours,
  location: store.isOnMap ? { latitude, longitude } : null,
})

type Wanted = { latitude: number; longitude: number; page: number; limit: number }

export const stores = {
  storeInformation({ id }: { id: string }, { site }) {
    const store = storeWith(id, site)
    return store && partsOf(store, site)
  },
  storeLocations({ latitude, longitude, page, limit }: Wanted, { site }) {
    // A store that is not on the map is still measured and listed here. Only its location is null
    // in the answer.
    const near = storesAround(site, latitude, longitude).filter(({ kilometres }) => kilometres < NEAR)
    // Pages count from 1. With 23 near stores and a limit of 10, page 3 holds the last 3 and
    // pageCount is 3.
    return {
      locations: near.slice((page - 1) * limit, page * limit).map((store) => partsOf(store, site)),
      page,
      pageCount: Math.ceil(near.length / limit),
    }
  },
} satisfies Resolvers

/** Suggests towns and postcodes that start with the typed text. */
export const localities: Route = ({ query, site }) =>
  json(
    placesLike(query.get('query') ?? '', site)
      .slice(0, 6)
      .map(({ description, latitude, longitude }, i) => ({
        id: `${i} ${description}`,
        description,
        location: { lat: latitude, lng: longitude },
      })),
  )
