/*
 * Connects the content queries to the functions that build the answers. Each resolver takes the
 * site from the request, plus the shopper or origin where the content depends on it, and keeps
 * nothing itself.
 */
import type { Resolvers } from '../core/graphql'
import { customerOf } from '../users/customers'
import { appUpdateOf } from './appUpdate'
import { globalBannersOf, staticAlertsOf, welcomeBannerOf } from './campaigns'
import { helpCentreOf } from './help'
import { pageAt, promotionalPageOf } from './pages'
import { sellingPointsOf } from './sellingPoints'
import { termsOf } from './terms'
import { wheelOf } from './wheel'
import { closestStore } from '../stores/list'

/**
 * The position may be incomplete or absent here, whereas the closest store needs both numbers. The
 * field names differ between the two types, so one cannot stand in for the other.
 */
type UspsWanted = { lat?: number | null; long?: number | null; type?: string | null }
type Position = { latitude: number; longitude: number }

export const content = {
  cms: ({ path }: { path: string }, { site, shopper }) => pageAt(path, site, shopper),
  cmsPromotionalPage: (_, { site }) => promotionalPageOf(site),
  cmsGlobal: (_, { site }) => ({ globalBanners: globalBannersOf(site), staticAlerts: staticAlertsOf(site) }),
  cmsWelcomeBanner: (_, { site }) => welcomeBannerOf(site),
  // The rest of the arguments, lat and long, form the position. The type is filtered afterwards,
  // and without one all the points are returned.
  cmsUsps: ({ type, ...position }: UspsWanted, { site, shopper }) =>
    sellingPointsOf(site, customerOf(shopper), position).filter((point) => !type || point.type === type),
  cmsFAQ: (_, { site }) => helpCentreOf(site),
  cmsResources: (_, { site }) => termsOf(site),
  cmsSpinWheel: (_, { site }) => wheelOf(site),
  cmsAppUpdateEncourager: (_, { site, origin }) => appUpdateOf(site, origin),
  storeLocationClosest: ({ latitude, longitude }: Position, { site }) =>
    closestStore(site, latitude, longitude),
} satisfies Resolvers
