/*
 * Registers two catalogue stories that both render the list without children, so neither shows a
 * row or a separator.
 */
import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { List } from './List'

const WrappedList = (props: ComponentProps<typeof List>) => (
  <StoryFrame>
    <List {...props} />
  </StoryFrame>
)

group('Composer|List')
  .add('default', () => <WrappedList />)
  .add('playground', () => <WrappedList />)
