import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { useEffect, useEffectEvent } from 'react'
import { useFetchNativeBasketCountQuery } from '@/smart-components/BasketTabIcon/basketCount.generated'
import { useBasketState } from '@/basket/basketState'
import { Badge } from '@/components/Badge/Badge'
import { BasketEmptyIcon } from '@/components/icons/BasketEmptyIcon'
import { BasketFullIcon } from '@/components/icons/BasketFullIcon'
import type { IconProps } from '@/components/icons/createSvg'

const isGone = (error: unknown) =>
  CombinedGraphQLErrors.is(error) && error.errors.some(({ extensions }) => extensions?.code === 404)

/** The basket's tab, with the number of items in it. */
export function BasketTabIcon({ svgTestID, ...props }: IconProps) {
  const { basketId, resetBasket } = useBasketState()
  const { data, error } = useFetchNativeBasketCountQuery({
    variables: { basketId: basketId ?? '' },
    skip: !basketId,
    // Asked once for each basket. From then on every change of the basket leaves its count in the cache.
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-only',
  })
  const count = data?.nativeBasket?.totalItems ?? 0

  // By the failure and nothing else: the basket that follows has done nothing wrong.
  const answer = useEffectEvent(() => {
    if (isGone(error)) resetBasket()
  })
  useEffect(() => answer(), [error])

  const Icon = count > 0 ? BasketFullIcon : BasketEmptyIcon
  return (
    <Badge containerTestId="basket-tab-icon-badge" count={count}>
      <Icon {...props} svgTestID={`${svgTestID}-${count > 0 ? 'loaded' : 'empty'}`} />
    </Badge>
  )
}
