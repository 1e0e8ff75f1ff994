// eslint-disable-next-line no-restricted-imports -- the app's own Text holds plain words, no links within a sentence
import { Text as NativeText, type TextStyle } from 'react-native'
import { breakLongWords } from '@/platform/longWords'
import { PressableText } from '@/platform/pressable'
import { pressKey } from '@/platform/pressKey'
import { WholeLink, withinWholeLink } from '@/platform/wholeLink'
import { FontStyle, fontScaleLimit, LineHeight } from '@/theme/typeScale'
import type { Align, Span } from './blockTypes'
import { fontSize, placement } from './htmlStyles'

/** What all blocks of a text need. */
export type Page = {
  baseStyle: TextStyle
  sitePrefix?: string
  /** Whether all words of a link look the same. */
  hasPlainLinks: boolean
  open(link: string): void
}

type TextBlockProps = { spans: Span[]; align?: Align; isHeading: boolean; page: Page; style: TextStyle }

const scaling = { maxFontSizeMultiplier: fontScaleLimit(FontStyle.BODY) }

/** Puts neighbouring spans of one link together, so that it is one link for the keyboard and for screen readers. */
function groupByLink(spans: Span[]) {
  const groups: { link?: string; spans: Span[] }[] = []
  for (const span of spans.filter(({ text }) => text)) {
    const last = groups[groups.length - 1]
    if (last && last.link === span.link) last.spans.push(span)
    else groups.push({ link: span.link, spans: [span] })
  }
  return groups
}

/** Returns what the looks of several spans have in common. */
const sharedLook = (spans: Span[]): TextStyle =>
  spans
    .map(({ look }) => look)
    .reduce((shared, look) =>
      Object.fromEntries(
        Object.entries(shared).filter(([name, value]) => look[name as keyof TextStyle] === value),
      ),
    )

const drawSpans = (spans: Span[]) =>
  spans.map(({ text, look }, index) => (
    <NativeText key={index} {...scaling} style={look}>
      {text}
    </NativeText>
  ))

/** A paragraph or heading. */
export function TextBlock({ spans, align, isHeading, page, style }: TextBlockProps) {
  const { baseStyle, hasPlainLinks, open } = page
  // Phones use one line height for a paragraph, so it has to suit the largest font.
  const largest = Math.max(...spans.map(({ look }) => look.fontSize ?? baseStyle.fontSize ?? fontSize))
  const lineHeight = (largest * LineHeight.BODY) / fontSize
  const groups = groupByLink(spans)
  // A mark has to end with its words, so it stays within the text.
  const [only] = spans.length === 1 && !spans[0]?.link && !spans[0]?.look.backgroundColor ? spans : []
  const onlyLink = groups.length === 1 ? groups[0]?.link : undefined
  const text = (
    <PressableText
      {...(onlyLink && withinWholeLink)}
      selectable
      {...scaling}
      accessibilityRole={isHeading ? 'header' : undefined}
      // TalkBack does not look for links in a text that is one link. Such a text has to be pressable itself.
      onPress={onlyLink ? () => open(onlyLink) : undefined}
      style={[
        baseStyle,
        breakLongWords,
        only?.look,
        { lineHeight, textAlign: align },
        onlyLink && placement[align ?? 'left'],
        style,
      ]}
    >
      {only
        ? only.text
        : groups.map(({ link, spans: parts }, index) =>
            link ? (
              <PressableText
                key={index}
                {...(onlyLink && withinWholeLink)}
                {...scaling}
                accessibilityRole="link"
                onPress={() => open(link)}
                {...pressKey('Enter', () => open(link))}
                style={sharedLook(parts)}
              >
                {hasPlainLinks || parts.length === 1
                  ? parts.map(({ text }) => text).join('')
                  : drawSpans(parts)}
              </PressableText>
            ) : (
              drawSpans(parts)
            ),
          )}
    </PressableText>
  )
  return onlyLink ? (
    <WholeLink onPress={() => open(onlyLink)} style={placement[align ?? 'left']}>
      {text}
    </WholeLink>
  ) : (
    text
  )
}
