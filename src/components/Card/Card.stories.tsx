/*
 * Shows the card in each of its three variants, plus a playground to switch between them.
 */
import { group, select } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { Card, type CardProps } from './Card'

/**
 * Key and value are the same name, so either one is a valid variant.
 */
const variants = { default: 'default', preferred: 'preferred', loading: 'loading' } as const

/**
 * The sample text turns light on the preferred variant, whose background is dark green; the card
 * does not colour its children itself.
 */
const WrappedCard = ({ variant }: Pick<CardProps, 'variant'>) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <Card variant={variant}>
      <Text textTestId="storybook-test-id" display={variant === 'preferred' ? 'light' : 'dark'}>
        Children content goes here
      </Text>
    </Card>
  </Screen>
)

group('Components|Card')
  .add('default', () => <WrappedCard variant="default" />)
  .add('preferred', () => <WrappedCard variant="preferred" />)
  .add('loading', () => <WrappedCard variant="loading" />)
  .add('playground', () => <WrappedCard variant={select('variant', 'default', variants)} />)
