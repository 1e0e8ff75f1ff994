/*
 * Catalogue entries that show the banner with sample texts, once fixed and once with editable
 * controls. The wrapper's test id is not "promotional-banner", so both entries show the plainer
 * design, without the terms row or the copy icon.
 */
import { boolean, group, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { PromotionalBanner, type PromotionalBannerProps } from './PromotionalBanner'

/**
 * The props are spread last, so an entry overrides these samples just by passing its own value.
 */
const WrappedPromotionalBanner = (props: PromotionalBannerProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <PromotionalBanner
      promotionalBannerTestId="storybook-test-id"
      accessibilityDescription=""
      loading={false}
      buttonText="Use code:"
      link="/"
      promotionalCode="APPY25"
      messageText="Get an extra 25% off everything"
      titleText="App Exclusive"
      isEnabled
      {...props}
    />
  </Screen>
)

group('Components|PromotionalBanner')
  .add('default', () => <WrappedPromotionalBanner />)
  .add('playground', () => (
    <WrappedPromotionalBanner
      loading={boolean('loading', false)}
      buttonText={text('buttonText', 'Use code:')}
      link={text('link', '/')}
      promotionalCode={text('promotionalCode', 'APPY25')}
      messageText={text('message', 'Get an extra 25% off everything')}
      titleText={text('title', 'App Exclusive')}
      isEnabled={boolean('isEnabled', true)}
    />
  ))
