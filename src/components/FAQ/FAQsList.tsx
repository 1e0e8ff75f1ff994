import { FlatList } from 'react-native'
import { textPage } from '@/theme/pageColumn'
import { FAQItem } from './FAQItem'

/** A question that is often asked, with its answer as HTML. */
export type Article = { title: string; content: string }

type FAQsListProps = { faqs: Article[]; onPressFAQ(title: string, content: string): void }

export const FAQsList = ({ faqs, onPressFAQ }: FAQsListProps) => (
  <FlatList
    testID="faqs-list"
    data={faqs}
    keyExtractor={({ title }) => title}
    renderItem={({ item: { title, content } }) => (
      <FAQItem text={title} onPress={() => onPressFAQ(title, content)} />
    )}
    contentContainerStyle={textPage}
  />
)
