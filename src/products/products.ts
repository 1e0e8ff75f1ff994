import { ProductAvailabilityStatus } from '@/backend/generated'
import { translateTemplate } from '@/regional/translation'
import { capitalise } from '@/utils/text'

/** The kinds of badge in a corner of a product's picture. All render as text, except the one that is a picture. */
export const ProductFlagType = {
  OVERRIDE: 'override',
  IMAGE: 'IMAGE',
  MINIROUNDEL: 'MINIROUNDEL',
  ROUNDEL: 'ROUNDEL',
  COMINGSOON: 'COMINGSOON',
  NEWIN: 'NEWIN',
  AGE16: 'AGE16',
  AGE18: 'AGE18',
} as const
export type ProductFlagType = (typeof ProductFlagType)[keyof typeof ProductFlagType]

/** A badge in a corner of a product's picture. */
export type ProductFlag = {
  type?: string | null
  overrides?: {
    text?: string | null
    backgroundColor?: string | null
    color?: string | null
    /** The address of a picture. */
    roundel?: string | null
  } | null
}
export type ProductFlags = { topLeft?: ProductFlag | null; topRight?: ProductFlag | null }

type Availability = { status?: string | null } | null

/** A product as lists show it. Each backend answer fills only some of the fields. */
export type Product = {
  /** This is the SKU's id. */
  id?: string | null
  name?: string | null
  /** Each entry is one picture in several resolutions. */
  images?: (({ address?: string | null } | null)[] | null)[] | null
  flags?: ProductFlags | null
  promotions?: ({ text?: string | null; slug?: string | null } | null)[] | null
  seasonal?: boolean | null
  stockPromotionThreshold?: { key?: string | null } | null
  socialMessaging?: { purchases?: { text?: string | null } | null } | null
  rating?: number | null
  numberOfReviews?: number | null
  availability?: Availability
  finalPrice?: number | null
  listPrice?: number | null
  pricePerUom?: string | null
  points?: number | null
  brand?: { name?: string | null; slug?: string | null } | null
  variants?: ({ name?: string | null; values?: ({ id?: string | null } | null)[] | null } | null)[] | null
  /** All sizes and flavours share this parent product. */
  product?: { id?: string | null } | null
}

/** Whether the product can be put into the basket. */
export const isAvailable = (availability: Availability | undefined): boolean =>
  availability?.status === ProductAvailabilityStatus.Instock ||
  availability?.status === ProductAvailabilityStatus.Lowinstock

/** Whether shoppers can ask to be told when the product is back. */
export const canNotify = (availability: Availability | undefined): boolean =>
  availability?.status === ProductAvailabilityStatus.Emwa

/** Matches the number 18, unless it is a part of another number, a price or a percentage. */
const eighteen = /(?<!\d|\d[.,]|[£€]\s?)18(?!\d|[.,][\d-]|\s?(?:[%€]|p\b|per ?cent|procent|euro))/i

/** Whether a badge says that the product is only for adults, such as "18+". "Save 18%" does not. */
export const isForAdults = (flag: ProductFlag | null | undefined): boolean =>
  eighteen.test(flag?.overrides?.text ?? '')

/** Returns the heading for a group of variants. The backend names the group in British or American English. */
export function getVariantDisplayName(name: string): string {
  switch (name.toLowerCase()) {
    case 'flavor':
    case 'flavour':
      return translateTemplate`Flavour`
    case 'format':
      return translateTemplate`Format`
    case 'color':
    case 'colour':
      return translateTemplate`Colour`
    case 'potency':
      return translateTemplate`Potency`
    case 'size':
      return translateTemplate`Size`
    default:
      return capitalise(name)
  }
}
