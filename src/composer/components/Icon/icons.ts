/*
 * Maps the icon names that a layout can ask for to their components. Icon looks in `dutchIcons`
 * first if the locale is Dutch in the Netherlands, and otherwise, or if the name is not there, in
 * `icons`. It calls the function it finds and gets a component, sometimes with props of its own.
 * Icon spreads those props last, so they win over its general test id. A name in neither table
 * gives undefined, and Icon then draws nothing.
 */
import type { ComponentType } from 'react'
import type { IconProps } from '@/components/icons/createSvg'
import { BakingIcon } from '@/components/icons/BakingIcon'
import { BasketEmptyIcon } from '@/components/icons/BasketEmptyIcon'
import { BasketFullIcon } from '@/components/icons/BasketFullIcon'
import { BathIcon } from '@/components/icons/BathIcon'
import { BeautyIcon } from '@/components/icons/BeautyIcon'
import { BinIcon } from '@/components/icons/BinIcon'
import { CbdIcon } from '@/components/icons/CbdIcon'
import { CheckIcon } from '@/components/icons/CheckIcon'
import { ChevronLeftIcon } from '@/components/icons/ChevronLeftIcon'
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon'
import { ChristmasIcon } from '@/components/icons/ChristmasIcon'
import { ClockIcon } from '@/components/icons/ClockIcon'
import { CogIcon } from '@/components/icons/CogIcon'
import { CopyIcon } from '@/components/icons/CopyIcon'
import { CreditCardIcon } from '@/components/icons/CreditCardIcon'
import { CrossIcon } from '@/components/icons/CrossIcon'
import { DeliveryVanIcon } from '@/components/icons/DeliveryVanIcon'
import { DocumentIcon } from '@/components/icons/DocumentIcon'
import { DrinksIcon } from '@/components/icons/DrinksIcon'
import { EnvelopeIcon } from '@/components/icons/EnvelopeIcon'
import { ExternalLinkIcon } from '@/components/icons/ExternalLinkIcon'
import { FaceMasksIcon } from '@/components/icons/FaceMasksIcon'
import { FoodIcon } from '@/components/icons/FoodIcon'
import { FreeFromIcon } from '@/components/icons/FreeFromIcon'
import { GiftIcon } from '@/components/icons/GiftIcon'
import { GlobeIcon } from '@/components/icons/GlobeIcon'
import { HeartIcon } from '@/components/icons/HeartIcon'
import { HomeIcon } from '@/components/icons/HomeIcon'
import { HotDrinksIcon } from '@/components/icons/HotDrinksIcon'
import { HouseHoldIcon } from '@/components/icons/HouseHoldIcon'
import { LayersIcon } from '@/components/icons/LayersIcon'
import { LinkIcon } from '@/components/icons/LinkIcon'
import { MapPinIcon } from '@/components/icons/MapPinIcon'
import { MessagesIcon } from '@/components/icons/MessagesIcon'
import { NutsIcon } from '@/components/icons/NutsIcon'
import { OffersIcon } from '@/components/icons/OffersIcon'
import { ParcelIcon } from '@/components/icons/ParcelIcon'
import { QuestionMarkIcon } from '@/components/icons/QuestionMarkIcon'
import { RewardsBonusPointsIcon } from '@/components/icons/RewardsBonusPointsIcon'
import { RewardsBonusPointsNlIcon } from '@/components/icons/RewardsBonusPointsNlIcon'
import { RewardsCouponIcon } from '@/components/icons/RewardsCouponIcon'
import { RewardsCouponNlIcon } from '@/components/icons/RewardsCouponNlIcon'
import { RewardsOffersIcon } from '@/components/icons/RewardsOffersIcon'
import { RewardsOffersNlIcon } from '@/components/icons/RewardsOffersNlIcon'
import { RewardsPointsIcon } from '@/components/icons/RewardsPointsIcon'
import { RewardsPointsNlIcon } from '@/components/icons/RewardsPointsNlIcon'
import { ShareIcon } from '@/components/icons/ShareIcon'
import { SidebarIcon } from '@/components/icons/SidebarIcon'
import { SignOutIcon } from '@/components/icons/SignOutIcon'
import { SmartphoneIcon } from '@/components/icons/SmartphoneIcon'
import { SpeechBubbleIcon } from '@/components/icons/SpeechBubbleIcon'
import { SportIcon } from '@/components/icons/SportIcon'
import { StarIcon } from '@/components/icons/StarIcon'
import { SubscriptionIcon } from '@/components/icons/SubscriptionIcon'
import { SunProtectionIcon } from '@/components/icons/SunProtectionIcon'
import { ToolTipIcon } from '@/components/icons/ToolTipIcon'
import { TrelloIcon } from '@/components/icons/TrelloIcon'
import { UserIcon } from '@/components/icons/UserIcon'
import { VeganIcon } from '@/components/icons/VeganIcon'
import { VitaminsIcon } from '@/components/icons/VitaminsIcon'
import { WeightManagementIcon } from '@/components/icons/WeightManagementIcon'

/** An icon component, and the props that it gets besides colour, size and style. */
type NamedIcon = [Icon: ComponentType<IconProps>, own?: Pick<IconProps, 'strokeWidth' | 'svgTestID'>]

// Uses a Map because layouts may ask for any name, and a plain object would also match "constructor".
const table = (icons: Record<string, () => NamedIcon>) => new Map(Object.entries(icons))

/**
 * The icons by their names in the content service. Each is wrapped in a function, so its module runs only when the icon
 * is shown.
 */
export const icons = table({
  // An entry with only a component gets the test id "icon" and no stroke width, which leaves the
  // width to the component.
  Baking: () => [BakingIcon],
  // Icon passes no stroke width itself, so a width that differs from the component's default has
  // to be given here.
  BasketEmpty: () => [BasketEmptyIcon, { strokeWidth: 3 }],
  BasketFull: () => [BasketFullIcon],
  Bath: () => [BathIcon],
  Beauty: () => [BeautyIcon],
  Bin: () => [BinIcon],
  // The key need not resemble the component's name. Components can be renamed freely, but a
  // changed key leaves layouts that use the old one without an icon.
  Card: () => [CreditCardIcon],
  Cbd: () => [CbdIcon],
  ChevronLeft: () => [ChevronLeftIcon],
  ChevronRight: () => [ChevronRightIcon],
  Christmas: () => [ChristmasIcon],
  // Countdown asks for this one by name. Since `type` is a plain string, the compiler would not
  // notice if the key changed.
  Clock: () => [ClockIcon],
  Cog: () => [CogIcon],
  Copy: () => [CopyIcon],
  Cross: () => [CrossIcon],
  DeliveryVan: () => [DeliveryVanIcon],
  Document: () => [DocumentIcon],
  Drinks: () => [DrinksIcon],
  Envelope: () => [EnvelopeIcon],
  ExternalLink: () => [ExternalLinkIcon],
  FaceMasks: () => [FaceMasksIcon],
  FreeFrom: () => [FreeFromIcon],
  Food: () => [FoodIcon],
  Gift: () => [GiftIcon],
  Globe: () => [GlobeIcon],
  Heart: () => [HeartIcon],
  Home: () => [HomeIcon],
  HotDrinks: () => [HotDrinksIcon],
  HouseHold: () => [HouseHoldIcon],
  Layers: () => [LayersIcon],
  Link: () => [LinkIcon],
  MapPin: () => [MapPinIcon],
  Messages: () => [MessagesIcon],
  Nuts: () => [NutsIcon],
  Offers: () => [OffersIcon],
  Parcel: () => [ParcelIcon],
  QuestionMark: () => [QuestionMarkIcon],
  // The test id replaces the general "icon", so tests can tell this drawing from its Dutch
  // counterpart. No stroke width is given, because the component keeps its own fixed 0.3 whatever
  // it receives.
  RewardsBonusPoints: () => [RewardsBonusPointsIcon, { svgTestID: 'icon-bonus' }],
  // For a Dutch shopper in the Netherlands, the entry of the same name in `dutchIcons` is used
  // instead of this one, as with the other three Rewards icons.
  RewardsCoupon: () => [RewardsCouponIcon, { strokeWidth: 0.2, svgTestID: 'icon-coupon' }],
  RewardsOffers: () => [RewardsOffersIcon, { strokeWidth: 0.3, svgTestID: 'icon-offers' }],
  // The two tables are not merged: the Dutch version of this icon does not inherit the stroke
  // width of 0.1.
  RewardsPoints: () => [RewardsPointsIcon, { strokeWidth: 0.1, svgTestID: 'icon-points' }],
  Share: () => [ShareIcon, { svgTestID: 'icon-share' }],
  SignOut: () => [SignOutIcon],
  Sidebar: () => [SidebarIcon],
  Smartphone: () => [SmartphoneIcon],
  SpeechBubble: () => [SpeechBubbleIcon],
  Sport: () => [SportIcon],
  // Has no Dutch entry, so the lookup in the Netherlands misses in the first table and ends here.
  Star: () => [StarIcon],
  Subscription: () => [SubscriptionIcon],
  SunProtection: () => [SunProtectionIcon],
  ToolTip: () => [ToolTipIcon],
  Trello: () => [TrelloIcon],
  User: () => [UserIcon],
  Vegan: () => [VeganIcon],
  Vitamins: () => [VitaminsIcon],
  WeightManagement: () => [WeightManagementIcon],
  // The order of the entries has no effect, as they are only looked up by name.
  Check: () => [CheckIcon],
})

/** In the Netherlands these replace the icons of the same name. */
export const dutchIcons = table({
  // Each key here also exists in `icons`. A key found only in this table would draw nothing for
  // shoppers with any other locale.
  RewardsBonusPoints: () => [RewardsBonusPointsNlIcon, { svgTestID: 'icon-bonus-nl' }],
  RewardsCoupon: () => [RewardsCouponNlIcon, { svgTestID: 'icon-coupon-nl' }],
  RewardsOffers: () => [RewardsOffersNlIcon, { svgTestID: 'icon-offers-nl' }],
  // For example, "RewardsPoints" gives "icon-points-nl" with language nl and country NL, and
  // "icon-points" with other locales.
  RewardsPoints: () => [RewardsPointsNlIcon, { svgTestID: 'icon-points-nl' }],
})
