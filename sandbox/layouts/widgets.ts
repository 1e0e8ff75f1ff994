/*
 * Defines the widgets from which layouts are built, each as a function that makes a node with
 * typed properties. `widget` takes the type of the properties and the widget's name, while
 * `holder` is for widgets that simply hold other nodes. The property types are composed of small
 * shared parts, such as those for links, actions and accessibility. Topics and gaps are taken from
 * the app's own types, so a layout that names an unknown one does not compile. These imports are
 * types only and load none of the app's code.
 */
import type { Topics } from '../../src/events/topics'
import type { Spacing } from '../../src/theme/sizes'
import { holder, widget, type Colours, type Node } from './nodes'

/**
 * The names of the theme's spacings, such as 'S', 'M' and 'L'. If the theme renames one, the
 * layouts that use it stop compiling.
 */
type Gap = keyof typeof Spacing
export type Size =
  'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6' | 'xs' | 'sm' | 'md' | 'lg' | 'xl' | 'button' | 'body'
type Align = 'left' | 'center' | 'right'
/** `label` says what it is, `hint` what a press does. */
export type Accessibility = { accessibility?: { label?: string; hint?: string; testID?: string } }
/**
 * Pages pass a sandbox path through `at` before they use it as `url`.
 */
export type Picture = { url: string; accessibility?: { label: string } }

/** An app path, or any address. */
export type Linked = { link?: string }
/**
 * The type allows a link, an action, both or neither. `params` is any object, so the compiler does
 * not check that it suits the topic.
 */
type Acting = Linked & { action?: { type: keyof Topics; params?: object } }

// The page and its parts

export const screen = widget<{
  backgroundColor?: 'ExtraLightGrey' | 'White' | 'Green'
  /** This colour applies only with "White". */
  backgroundColor2?: Colours
  analyticsName?: string | null
}>('screen')
/**
 * A holder takes its children directly, as in `scrollview(container(...))`, with no properties
 * before them.
 */
export const scrollview = holder('scrollview')
export const background = holder('background')
export const row = holder('row')
export const list = holder('list')
/** A bar at the bottom of the screen. */
export const footer = holder('footer')
export const emptywidget = holder('emptywidget')
/**
 * Properties come first and the children after them, so a container without margins still needs an
 * empty object. Margins are numbers here, unlike the named gaps of `spacing` and of a card's
 * paddings.
 */
export const container = widget<{
  margin?: { top?: number; right?: number; bottom?: number; left?: number }
}>('container')
export const spacing = widget<{ size?: Gap; type?: 'Vertical' | 'Horizontal' }>('spacing')

// Texts

type TextProperties = Pick<Accessibility, 'accessibility'> & {
  text: string
  size?: Size
  align?: Align
  color?: 'Black' | 'Green'
  /** The text is balanced over this many lines, but it may take more. */
  numberOfLines?: number
}
export const text = widget<TextProperties>('text')
export const localizedtext = widget<TextProperties>('localizedtext')
/**
 * Leaves out the colour and the number of lines, so a title that sets either does not compile.
 */
export const title = widget<Omit<TextProperties, 'color' | 'numberOfLines'>>('title')
export const html = widget<{ content: string } & Accessibility>('html')

// Pictures and icons

type Icon = { type?: string; url?: string; xml?: string; color?: Colours; size?: number }

export const image = widget<
  Linked &
    Accessibility & {
      /**
       * `aspect` is the width divided by the height: a banner of 1200 by 600 has an aspect of 2.
       */
      image: Picture & { dimensions?: { aspect: number } }
      fit: {
        /**
         * The compiler does not ask for a height or width with any of these values, not even with
         * 'fixed'.
         */
        fitType: { name?: string; value: 'fillWidth' | 'fillHeight' | 'fixed' }
        height?: number
        width?: number
      }
    }
>('image')
export const iconwidget = widget<{
  icon: Icon
  size?: number
  background?: { type: 'Circular'; color?: Colours }
}>('iconwidget')
export const icontext = widget<{ icon: Icon; size?: number; text: string } & Accessibility>('icontext')
export const logo = widget<
  { type: 'full' | 'short'; size?: number; display?: 'light' | 'dark' | 'dynamic' } & Accessibility
>('logo')

// Rows and buttons

type Row = Linked &
  Accessibility & {
    text: string
    /** The name of an icon. */
    left?: string
    icon?: { url: string }
    borders?: { top?: boolean; bottom?: boolean }
  }
export const listrow = widget<Row>('listrow')
/** Counts the unread messages. */
export const listrowmessages = widget<Row>('listrowmessages')

type ButtonLook = {
  text: string
  type?: 'primary' | 'secondary' | 'error' | 'danger'
  variant?: 'solid' | 'outlined' | 'link'
  dynamic?: boolean
}
export const buttonlink = widget<
  ButtonLook & Acting & Accessibility & { size?: 'regular' | 'small'; autoWidth?: boolean }
>('buttonlink')
/**
 * Here `action` is one of three plain words, and not the object with a topic that `Acting`
 * describes. This button takes no link either.
 */
export const buttonauth = widget<ButtonLook & Accessibility & { action: 'login' | 'logout' | 'register' }>(
  'buttonauth',
)
export const buttonicon = widget<{ icon: Icon } & Acting & Accessibility>('buttonicon')
export const textlink = widget<{ text: string; size?: Size } & Acting & Accessibility>('textlink')

// Widgets that act rather than show

export const modal = widget<{ id: string } & Accessibility>('modal')
/**
 * Connects two topics: when the first one arrives, the widget sends the second. The verification
 * pages use it to go back once a login is complete.
 */
export const events = widget<{ subscribe: keyof Topics; emit: keyof Topics }>('events')
export const redirect = widget<{
  redirectLink: { link: string }
  delay?: number
  redirectOnce?: boolean
  campaignId?: string
}>('redirect')

// Cards

type ShadowLevel = 0 | 1 | 2 | 3 | 4 | 5
type CardLook = Accessibility & {
  shadowLevel?: ShadowLevel
  paddings?: { top?: Gap; right?: Gap; bottom?: Gap; left?: Gap }
  background?: Colours
}
export const card = widget<CardLook>('card')
export const cardlist = widget<CardLook>('cardlist')

export type Slide = Linked &
  Accessibility & { title?: string; text?: string; image: Picture; button?: { text: string } }
type CaptionLook = { backgroundColor?: string; shadowLevel?: ShadowLevel }
export const cardimagecaption = widget<Slide & CaptionLook>('cardimagecaption')
/**
 * Each card needs an `id` here, which a single `cardimagecaption` does without.
 */
export const carouselcards = widget<{ title?: string; cards: (Slide & CaptionLook & { id: string })[] }>(
  'carouselcards',
)
export const carouselhero = widget<{ cards: (Slide & { id: string })[] }>('carouselhero')

/**
 * Couples the name of a kind of card to the shape of its items. In the union below, 'BrandCards'
 * with an icon instead of an image therefore does not compile.
 */
type Cards<Type, Item> = {
  type: Type
  title?: string
  items: (Item & Linked & Accessibility & { id: string })[]
}
export const horizontalscrollcards = widget<
  | Cards<'BrandCards', { image: Picture }>
  | Cards<'CategoryIconCards', { icon: Icon; text: string }>
  | Cards<'ImageCards', { image: Picture; title?: string }>
>('horizontalscrollcards')

// Page headers, and the way into the shop

/** Its action is the bare name of a topic. */
export type HeadIcon = Icon & Linked & Accessibility & { action?: keyof Topics }
/**
 * Both sides are optional, so a header can have an icon on the left, on the right, on both or on
 * neither.
 */
type Head = { left?: HeadIcon; right?: HeadIcon; withSafeAreaInsets?: boolean }
export const header = widget<Head & { backgroundColor?: Colours }>('header')
export const headerclose = widget<Head & { title?: string; backgroundColor?: Colours }>('headerclose')
export const navheader = widget<
  Omit<Head, 'withSafeAreaInsets'> & { text?: string; backgroundColor2?: Colours }
>('navheader')

type SearchHead = Omit<Head, 'withSafeAreaInsets'> & { backgroundColor?: Colours; withScanner?: boolean }
/**
 * Makes the function for a search header in two steps: the first call fixes the name and the type
 * of the properties, the second takes the placeholder and the properties. The placeholder does not
 * become a property. It is added to the finished node as a translation under `App.search_fh`, so
 * the caller has to pass it in the visit's language.
 */
const searching =
  <Properties extends object>(name: Node['name']) =>
  (placeholder: string, properties: Properties): Node => ({
    ...widget<Properties>(name)(properties),
    translations: { App: { search_fh: placeholder } },
  })
export const headersearch = searching<SearchHead>('headersearch')
/**
 * The settings of the search bar lie one level deeper here, in `headerSearch`, whereas
 * `headersearch` takes them directly.
 */
export const headersearchcategories = searching<{
  headerSearch: SearchHead
  categories: (Linked & Accessibility & { id: string; text: string; isPromotion?: boolean })[]
}>('headersearchcategories')

/**
 * The type refers to itself, so a menu can be nested to any depth. A category without a deeper
 * level leaves `categories` out.
 */
export type MenuCategory = {
  name: string
  link: string
  image?: { url: string }
  categories?: MenuCategory[]
}
export const categorymenu = widget<{ categories: MenuCategory[] }>('categorymenu')
