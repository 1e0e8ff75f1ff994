/*
 * Lists the questions as an accordion. faqItems supplies the data, FAQItem wraps each question in
 * a waypoint of the scroll view, and FAQBody renders the answer. The question's id names both the
 * waypoint and the scroll target, so the two must stay equal for a press to find its place.
 */
import { View } from 'react-native'
import { Accordion } from '@/components/Accordion/Accordion'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import type { ScrollToWaypoint } from '@/components/ScrollView/waypoints'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Body } from './components/Body'
import { Title } from './components/Title'
import { faqItems, type Answer, type Question, type Run } from './faqItems'
import { useOpenHelpCentre } from './useOpenHelpCentre'

type Scrolls = { scrollToWaypoint: ScrollToWaypoint }

/**
 * The two styles differ only in the gap below, which separates a paragraph from the next one.
 */
const left = { textAlign: 'left' } as const
const apart = { textAlign: 'left', marginBottom: Spacing.M } as const

/**
 * Renders one piece of a paragraph. The pieces are nested in the paragraph's own Body, so a link
 * runs on within the sentence and only its own words react to a press.
 */
const renderTextOrLink = (part: Run, key: number) =>
  typeof part === 'string' ? (
    <Body key={key} style={left}>
      {part}
    </Body>
  ) : (
    <Body key={key} fontStyle={FontStyle.LINK} onPress={part.onPress}>
      {part.text}
    </Body>
  )

/**
 * An answer is either one text or a list of paragraphs, and a paragraph is either a text or a list
 * of pieces. Of three paragraphs, the first two get a gap below and the last does not, because
 * FAQItem already adds space under the whole answer.
 */
const FAQBody = ({ answer }: { answer: Answer }) =>
  typeof answer === 'string' ? (
    <Body style={left}>{answer}</Body>
  ) : (
    answer.map((paragraph, index) => (
      <Body key={index} style={index < answer.length - 1 ? apart : left}>
        {Array.isArray(paragraph) ? paragraph.map(renderTextOrLink) : paragraph}
      </Body>
    ))
  )

/** A press scrolls the question to the top, so that there is room for its answer. */
const FAQItem = ({ id, title, body, scrollToWaypoint }: Question & Scrolls) => (
  <ScrollView.Waypoint id={id}>
    <Accordion.Item
      accordionItemTestId={`${id}-accordion-item`}
      title={
        <Text fontStyle={FontStyle.HEADING_FOUR} textTestId={`${id}-title-text`}>
          {title}
        </Text>
      }
      onSelect={() => scrollToWaypoint(id)}
    >
      <FAQBody answer={body} />
      <View style={{ height: Spacing.M }} />
    </Accordion.Item>
  </ScrollView.Waypoint>
)

/** Frequently asked questions about the video calls. */
export function FAQ({ scrollToWaypoint }: Scrolls) {
  // Hooks can only be called while a component renders, so the function is obtained here and
  // handed to faqItems for use in its links.
  const onHelpCenter = useOpenHelpCentre()
  return (
    <View>
      <Title fontStyle={FontStyle.HEADING_THREE}>{translateTemplate`Frequently Asked Questions`}</Title>
      <View style={{ marginHorizontal: Spacing.S, marginBottom: Spacing.L }}>
        {faqItems(onHelpCenter).map((item) => (
          <FAQItem key={item.id} {...item} scrollToWaypoint={scrollToWaypoint} />
        ))}
      </View>
    </View>
  )
}
