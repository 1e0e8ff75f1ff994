import type { ContentIcon } from '@/composer/components/Icon/Icon'
import type { PressProperties } from '@/composer/pressOf'

/** One entry of a list of cards. Which of its fields count depends on the kind of the cards. */
export type CardItem = Omit<PressProperties, 'action'> & {
  id?: string
  image?: { url?: string; accessibility?: { label?: string } }
  title?: string
  icon?: ContentIcon
  text?: string
}
