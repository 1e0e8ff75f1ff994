import type { ImageProps } from 'expo-image'
import { PixelRatio } from 'react-native'

export type ImagePriority = NonNullable<ImageProps['priority']>
export type ImageCache = NonNullable<ImageProps['cachePolicy']>

type RemoteImage = { uri?: string; priority?: ImagePriority; cache?: ImageCache }
/** One picture: an asset of the app (a number on phones), or an address with the options of its request. */
export type SingleSource = number | RemoteImage
/** A list holds renditions of one picture, in rising resolution. */
export type ImageSource = SingleSource | SingleSource[]

/** What the backend knows of a product's picture. */
type ImageRecord = { address?: string | null }

export const BLANK_IMAGE: SingleSource = require('../../../assets/images/blank-image/blank.png')

/** Picks the rendition that is sharp on this screen. Returns undefined for an empty list. */
export const chooseImage = (source: ImageSource): SingleSource | undefined =>
  Array.isArray(source) ? source[Math.min(Math.ceil(PixelRatio.get()), source.length) - 1] : source

const sourceOf = (image: ImageRecord | null | undefined): SingleSource =>
  image?.address ? { uri: image.address } : BLANK_IMAGE

export function getImageSet(images: ImageRecord | (ImageRecord | null)[] | null | undefined): ImageSource {
  if (!Array.isArray(images)) return sourceOf(images)
  return images.length ? images.map(sourceOf) : BLANK_IMAGE
}

const change = (source: SingleSource | undefined, changes: RemoteImage): SingleSource =>
  typeof source === 'number' ? source : { ...source, ...changes }

export const addPriority = (source: SingleSource | undefined, priority: ImagePriority): SingleSource =>
  change(source, { priority })

export const addCacheControl = (source: SingleSource, cache: ImageCache | undefined): SingleSource =>
  cache ? change(source, { cache }) : source

/** Fills a width in pixels into an address that holds "{resolution}". */
export const addResolution = (source: SingleSource, resolution: number | undefined): SingleSource =>
  typeof source === 'object' && source.uri && resolution
    ? change(source, { uri: source.uri.replace('{resolution}', String(resolution)) })
    : source
