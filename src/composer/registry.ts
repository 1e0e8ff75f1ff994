/*
 * Maps the widget names that a layout may contain to the components that render them. `widgets`
 * holds a function for each name, and `widgetOf` looks up a name among the table's own keys, calls
 * the function and returns the component, or undefined for an unknown name. A few widgets are
 * built with `lazyWidget` or `lazyScreen`, so their code is imported on demand. The table's keys
 * also form `WidgetKey`, against which `controlsInLayout.ts` checks its lists of names.
 */
import type { ComponentType } from 'react'
import { lazyScreen } from '@/components/LazyScreen/lazyScreen'
import { normalizeSize } from '@/theme/normalizeSize'
import { ownEntry } from './ownEntry'
import { unseenWidgets } from './unseenWidgets'
import type { WidgetProps } from './widget'
import { AnimatedBanner } from './widgets/AnimatedBanner/AnimatedBanner'
import { Article } from './widgets/Article/Article'
import { ArticleRecommendations } from './widgets/ArticleRecommendations/ArticleRecommendations'
import { Articles } from './widgets/Articles/Articles'
import { Background } from './widgets/Background/Background'
import { ButtonAuth } from './widgets/ButtonAuth/ButtonAuth'
import { ButtonIcon } from './widgets/ButtonIcon/ButtonIcon'
import { ButtonLink } from './widgets/ButtonLink/ButtonLink'
import { CampaignBanner } from './widgets/CampaignBanner/CampaignBanner'
import { Card } from './widgets/Card/Card'
import { CardImageCaption } from './widgets/CardImageCaption/CardImageCaption'
import { CarouselCards } from './widgets/CarouselCards/CarouselCards'
import { CarouselHero } from './widgets/CarouselHero/CarouselHero'
import { CategoryMenu } from './widgets/CategoryMenu/CategoryMenu'
import { Container } from './widgets/Container/Container'
import { EmptyWidget } from './widgets/EmptyWidget/EmptyWidget'
import { Footer } from './widgets/Footer/Footer'
import { GlobalAlert } from './widgets/GlobalAlert/GlobalAlert'
import { GlobalBanner } from './widgets/GlobalBanner/GlobalBanner'
import { GlobalBannerHero } from './widgets/GlobalBannerHero/GlobalBannerHero'
import { Header } from './widgets/Header/Header'
import { HeaderClose } from './widgets/HeaderClose/HeaderClose'
import { HeaderSearch } from './widgets/HeaderSearch/HeaderSearch'
import { HeaderSearchCategories } from './widgets/HeaderSearchCategories/HeaderSearchCategories'
import { HorizontalScrollCards } from './widgets/HorizontalScrollCards/HorizontalScrollCards'
import { HtmlWidget } from './widgets/Html/HtmlWidget'
import { IconText } from './widgets/IconText/IconText'
import { IconWidget } from './widgets/IconWidget/IconWidget'
import { ImageWidget } from './widgets/Image/ImageWidget'
import { InStorePromotion } from './widgets/InStorePromotion/InStorePromotion'
import { List } from './widgets/List/List'
import { ListRow } from './widgets/ListRow/ListRow'
import { ListRowMessages } from './widgets/ListRowMessages/ListRowMessages'
import { LocalizedText } from './widgets/LocalizedText/LocalizedText'
import { Logo } from './widgets/Logo/Logo'
import { NavHeader } from './widgets/NavHeader/NavHeader'
import { OnlinePromotion } from './widgets/OnlinePromotion/OnlinePromotion'
import { ProductBanner } from './widgets/ProductBanner/ProductBanner'
import { ProductRecommendations } from './widgets/ProductRecommendations/ProductRecommendations'
import { RecentlyViewedProducts } from './widgets/RecentlyViewedProducts/RecentlyViewedProducts'
import { RegionLanguages } from './widgets/RegionLanguages/RegionLanguages'
import { Row } from './widgets/Row/Row'
import { ScreenWidget } from './widgets/ScreenWidget/ScreenWidget'
import { ScrollView } from './widgets/ScrollView/ScrollView'
import { SpacingWidget } from './widgets/Spacing/SpacingWidget'
import { TextWidget } from './widgets/Text/TextWidget'
import { TextLink } from './widgets/TextLink/TextLink'
import { Title } from './widgets/Title/Title'
import { WebPayment } from './widgets/WebPayment/WebPayment'

/**
 * Lazy-loads a large widget that few shoppers see. Its placeholder has the widget's height on a phone, so that the page
 * does not jump.
 */
const lazyWidget = <Props extends object>(load: () => Promise<ComponentType<Props>>, minHeight: number) =>
  lazyScreen(load, { minHeight: normalizeSize(minHeight) }, true)

/**
 * Built once, outside the table. If the table's function called `lazyWidget` itself, each lookup
 * would give a new component type, and React would remount the widget and lose its state. The
 * loader picks the named export, because it has to resolve to the component and not to the module.
 */
const RewardsRegistration = lazyWidget(
  async () => (await import('./widgets/RewardsRegistration/RewardsRegistration')).RewardsRegistration,
  108,
)
/**
 * The height is 202 before `normalizeSize` converts it. It has to follow the widget's design, or
 * what is below moves once the widget has loaded.
 */
const RewardsSummary = lazyWidget(
  async () => (await import('./widgets/RewardsSummary/RewardsSummary')).RewardsSummary,
  202,
)

// The following widgets fill their page, so they need no placeholder height.
const ComposerWebView = lazyScreen(
  async () => (await import('./widgets/WebView/ComposerWebView')).ComposerWebView,
)
const WebViewAuth = lazyScreen(async () => (await import('./widgets/WebViewAuth/WebViewAuth')).WebViewAuth)

/**
 * Each widget is wrapped in a function, so that its modules run only when a page shows it. One that has to work before
 * anybody scrolls to it belongs in `unseenWidgets`.
 */
export const widgets = {
  ...unseenWidgets,
  // A key has to equal the `name` in a layout exactly, including its case. An entry from here on
  // replaces one of the same name in `unseenWidgets`, because it comes after the spread.
  animatedbanner: () => AnimatedBanner,
  articles: () => Articles,
  article: () => Article,
  articlerecommendations: () => ArticleRecommendations,
  background: () => Background,
  buttonauth: () => ButtonAuth,
  buttonicon: () => ButtonIcon,
  buttonlink: () => ButtonLink,
  campaignbanner: () => CampaignBanner,
  card: () => Card,
  cardimagecaption: () => CardImageCaption,
  // Shares the component of `card`, so a change to `Card` affects both names.
  cardlist: () => Card,
  carouselcards: () => CarouselCards,
  carouselhero: () => CarouselHero,
  categorymenu: () => CategoryMenu,
  // `isThin` looks through this widget: it is thin if all its children are, and so is an empty
  // one.
  container: () => Container,
  emptywidget: () => EmptyWidget,
  // `standsApart` names this widget, as it does `scrollview`: neither counts as close below the
  // widget before it.
  footer: () => Footer,
  globalalert: () => GlobalAlert,
  globalbanner: () => GlobalBanner,
  globalbannerhero: () => GlobalBannerHero,
  header: () => Header,
  headerclose: () => HeaderClose,
  headersearch: () => HeaderSearch,
  headersearchcategories: () => HeaderSearchCategories,
  horizontalscrollcards: () => HorizontalScrollCards,
  html: () => HtmlWidget,
  icontext: () => IconText,
  iconwidget: () => IconWidget,
  // Being in `quiet`, this counts as a control only if it has a link, an action or a child that
  // contains a control.
  image: () => ImageWidget,
  instorepromotion: () => InStorePromotion,
  list: () => List,
  listrow: () => ListRow,
  listrowmessages: () => ListRowMessages,
  localizedtext: () => LocalizedText,
  logo: () => Logo,
  navheader: () => NavHeader,
  onlinepromotion: () => OnlinePromotion,
  productbanner: () => ProductBanner,
  productrecommendations: () => ProductRecommendations,
  recentlyviewedproducts: () => RecentlyViewedProducts,
  rewardsregistration: () => RewardsRegistration,
  rewardssummary: () => RewardsSummary,
  row: () => Row,
  screen: () => ScreenWidget,
  scrollview: () => ScrollView,
  // Only the sizes XXS, XS and S are thin for `isThin`. With another size, or none, the gap keeps
  // two controls apart.
  spacing: () => SpacingWidget,
  text: () => TextWidget,
  // This name is not in `quiet`, so `hasControl` takes it for a control whatever its properties
  // are. The same goes for a new widget until its name is added there.
  textlink: () => TextLink,
  title: () => Title,
  webview: () => ComposerWebView,
  webviewauth: () => WebViewAuth,
  regionlanguages: () => RegionLanguages,
  webpayment: () => WebPayment,
} satisfies Record<string, () => ComponentType<WidgetProps<never>>>

/**
 * `satisfies` checks the table but keeps its exact keys, while a type annotation with `Record`
 * would make this accept any string. Renaming a key that `controlsInLayout.ts` lists therefore
 * fails the type check.
 */
export type WidgetKey = keyof typeof widgets

/**
 * Returns the widget for a name in a layout, if there is one. Its prop types are not guaranteed: the properties come
 * from the backend.
 */
export const widgetOf = (name: string) =>
  ownEntry<() => ComponentType<WidgetProps<never>>>(widgets, name)?.() as
    ComponentType<WidgetProps> | undefined
