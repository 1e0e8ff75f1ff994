import { group } from '@catalogue'
import { Fragment } from 'react'
import { SpacingWidget } from '@/composer/widgets/Spacing/SpacingWidget'
import { Frame } from '../Product/sample'
import { Rating } from './Rating'
import { ratings } from './ratings'

group('Composer|Rating').add('rating stars', () => (
  <Frame>
    {ratings.map((rating) => (
      <Fragment key={rating}>
        <Rating rating={rating} />
        <SpacingWidget properties={{ size: 'M' }} />
      </Fragment>
    ))}
  </Frame>
))
