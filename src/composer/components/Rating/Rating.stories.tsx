/*
 * Registers one story that stacks a `Rating` for each value in `ratings`. They get neither
 * `reviewsCount` nor `onPress`, so they show no count and do not react to presses.
 */
import { group } from '@catalogue'
import { Fragment } from 'react'
import { SpacingWidget } from '@/composer/widgets/Spacing/SpacingWidget'
import { StoryFrame } from '@/composer/StoryFrame'
import { Rating } from './Rating'
import { ratings } from './ratings'

group('Composer|Rating').add('rating stars', () => (
  <StoryFrame>
    {ratings.map((rating) => (
      <Fragment key={rating}>
        <Rating rating={rating} />
        <SpacingWidget properties={{ size: 'M' }} />
      </Fragment>
    ))}
  </StoryFrame>
))
