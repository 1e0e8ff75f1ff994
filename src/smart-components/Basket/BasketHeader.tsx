import { useBasketState } from '@/basket/basketState'
import { Header } from '@/components/Header/Header'
import { SecretAction } from '@/components/SecretAction/SecretAction'
import { Text } from '@/components/Text/Text'
import { MainTabsScreens } from '@/navigation/service/routes'
import { useIsLow } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { GlobalStaticAlert } from '../GlobalStaticAlert/GlobalStaticAlert'

/**
 * The basket's header, which on a short screen scrolls with the basket. Ten presses on its title give the shopper a new
 * basket.
 */
export function BasketHeader() {
  const { resetBasket } = useBasketState()
  // The scrolling basket keeps clear of the system's bars by itself.
  const isLow = useIsLow()
  return (
    <Header headerTestId="basket-header" useInsets={!isLow}>
      <SecretAction
        triggerAfterPresses={10}
        onSecretPress={() => resetBasket()}
        touchableTestId="secret-basket-reset"
      >
        <Text fontStyle={FontStyle.HEADING_ONE} textTestId="basket-header-title">
          {translateTemplate`Basket`}
        </Text>
      </SecretAction>
      <GlobalStaticAlert rules={[MainTabsScreens.BASKET]} containerStyle={{ marginTop: Spacing.S }} />
    </Header>
  )
}
