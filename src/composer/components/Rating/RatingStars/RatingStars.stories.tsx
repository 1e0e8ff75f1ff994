/*
 * Shows `RatingStars` for each value in `ratings`, in three stories that differ only in the icon.
 * All of them get their column from `Wrapped`.
 */
import { group } from '@catalogue'
import { Fragment, type ComponentProps } from 'react'
import { CbdIcon } from '@/components/icons/CbdIcon'
import { VitaminsIcon } from '@/components/icons/VitaminsIcon'
import { SpacingWidget } from '@/composer/widgets/Spacing/SpacingWidget'
import { StoryFrame } from '@/composer/StoryFrame'
import { ratings } from '../ratings'
import { RatingStars } from './RatingStars'

/**
 * Called as a plain function rather than rendered as a component. Without an argument, `Icon` is
 * undefined and the choice of icon is left to `RatingStars`.
 */
const Wrapped = (Icon?: ComponentProps<typeof RatingStars>['Icon']) => (
  <StoryFrame>
    {ratings.map((rating) => (
      <Fragment key={rating}>
        <RatingStars rating={rating} Icon={Icon} />
        <SpacingWidget properties={{ size: 'M' }} />
      </Fragment>
    ))}
  </StoryFrame>
)

group('Composer|RatingStars')
  .add('rating stars', () => Wrapped())
  .add('vitamin icon', () => Wrapped(VitaminsIcon))
  .add('oil icon', () => Wrapped(CbdIcon))
