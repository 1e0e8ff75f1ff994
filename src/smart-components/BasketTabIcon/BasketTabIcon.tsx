import { useFragment } from '@apollo/client/react'
import { useBasketState } from '@/basket/basketState'
import { getIDForBasketData } from '@/basket/currentBasket'
import { Badge } from '@/components/Badge/Badge'
import { BasketEmptyIcon } from '@/components/icons/BasketEmptyIcon'
import { BasketFullIcon } from '@/components/icons/BasketFullIcon'
import type { IconProps } from '@/components/icons/createSvg'
import { BasketCountFragmentDocument, useFetchNativeBasketCountQuery } from './basketCount.generated'

type CountedProps = IconProps & { count: number }

function Counted({ count, svgTestID, ...props }: CountedProps) {
  const Icon = count > 0 ? BasketFullIcon : BasketEmptyIcon
  return (
    <Badge containerTestId="basket-tab-icon-badge" count={count}>
      <Icon {...props} svgTestID={`${svgTestID}-${count > 0 ? 'loaded' : 'empty'}`} />
    </Badge>
  )
}

function BasketIcon({ basketId, ...props }: IconProps & { basketId: string }) {
  // The response is not cached, as a late one would overwrite a newer count. It is shown until the cache has a count.
  const { data } = useFetchNativeBasketCountQuery({ variables: { basketId }, fetchPolicy: 'no-cache' })
  const cached = useFragment({ fragment: BasketCountFragmentDocument, from: getIDForBasketData(basketId) })
  return <Counted {...props} count={cached.data.totalItems ?? data?.nativeBasket?.totalItems ?? 0} />
}

/** The basket's tab, with the number of items in it. */
export function BasketTabIcon(props: IconProps) {
  const { basketId } = useBasketState()
  return basketId ? (
    <BasketIcon {...props} key={basketId} basketId={basketId} />
  ) : (
    <Counted {...props} count={0} />
  )
}
