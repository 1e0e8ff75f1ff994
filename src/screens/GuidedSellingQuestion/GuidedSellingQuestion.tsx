/*
 * Runs a whole quiz on one screen. The shared quiz context holds the current config, and a change
 * of it makes the queries, the colour, the scroll position and the footer follow. The footer's
 * button stays disabled until the context has a selected answer. Going on records which question
 * led to the next one and then changes the config, or closes the screen if the next config has a
 * results key.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import {
  GetGuidedSellingDocument,
  useGetGuidedSellingQuery,
} from '@/backend/documents/GetGuidedSelling.generated'
import { Button } from '@/components/Button/Button'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { Screen } from '@/components/Screen/Screen'
import { getNavState } from '@/guided-selling/getNavState'
import { useGuidedSellingContext } from '@/guided-selling/guidedSelling'
import { generateQuestionKey } from '@/guided-selling/questionKey'
import { goBack, isOpenedTwice } from '@/navigation/service/navigationService'
import type { RouteParams } from '@/navigation/service/routeParams'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { say } from '@/platform/screenReader'
import { GuidedSelling } from '@/smart-components/GuidedSelling/GuidedSelling'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Progress } from './Progress'
import { QuestionsLoading } from './QuestionsLoading'
import { pageOf, useConfig, useStart } from './question'
import { useThemeColour } from './useThemeColour'

type QuestionProps = { route: { params?: Partial<RouteParams['GuidedSelling:GuidedSellingQuestion']> } }

const styles = StyleSheet.create({
  footer: { gap: Spacing.M, padding: SPACING_OUTSIDE },
  ways: { flexDirection: 'row', alignItems: 'center' },
  way: { flex: 1 },
  back: { justifyContent: 'center', minHeight: 44 },
  backText: { flexShrink: 1 },
})

/** One question after the other, until the last one hands over to the results. */
export function GuidedSellingQuestion({ route }: QuestionProps) {
  // Splits the callback that receives the results from the question that the route asks for.
  const { setCachedParams, ...asked } = route.params ?? {}
  const quiz = useGuidedSellingContext()
  const { config, isCurrent } = useConfig(asked)
  const { start, refetch: askForStart } = useStart(config.campaign)
  // The variables follow the config, so a new question gets its own page without a new screen.
  const { data, loading, refetch } = useGetGuidedSellingQuery(
    askAgainIfNull(GetGuidedSellingDocument, pageOf(config)),
  )
  const page = data?.guidedSelling
  // The start page's theme wins, and the question's own theme serves if the start page has none or
  // is not there yet.
  const backgroundColor = useThemeColour(start, page)

  // Another tab's quiz may have been the current one meanwhile.
  useOnFocus(() => quiz.setCampaign(asked.campaign ?? ''))
  const isFocused = useIsFocused()
  // An effect event sees the latest quiz and config, so the effect below need not list the quiz
  // and run again whenever the context changes.
  const keepPlace = useEffectEvent(() => quiz.setConfig(config))
  // Puts the question into the context, which may not hold one yet. Without the check of
  // isCurrent, this would overwrite the place of another tab's quiz.
  useEffect(() => {
    if (isFocused && isCurrent) keepPlace()
  }, [isFocused, isCurrent, config])

  const question = generateQuestionKey(config)
  // No title counts until loading ends, so the effect below waits for the new question's page.
  const title = loading ? undefined : page?.title
  // Starts with the question shown on mount, which is why that one is not announced.
  const heard = useRef(question)
  useEffect(() => {
    // A screen reader reads the page when it opens. After that it stays at the button that changes the question.
    if (!title || !isFocused || heard.current === question) return
    // Marks the question as heard, so that a later run, such as on regaining focus, does not
    // repeat it. A step from 1 to 2 and back still says both titles, as only the latest question
    // is kept.
    heard.current = question
    say(title)
  }, [title, question, isFocused])

  // A missing, empty or non-numeric number counts as question 1, and so does '0'.
  const current = Number(config.questionNumber) || 1
  // The question's own count is the fallback while the start page has none.
  const steps = start?.progress?.steps ?? page?.progress?.steps
  const { prev, next } = getNavState({ ...config, steps, current }, quiz.prevQuestion, quiz.nextQuestion)

  // The second of two quick presses must neither skip a question nor close what lies beneath. Once another answer has
  // been given, a press is a new one, however quick it is.
  const isOpen = useFocusCheck()
  // Two presses in one direction with the same answers give the same text and count as one. The
  // direction is part of it, so that a quick step back after a step on still works.
  const mayGo = (way: 'on' | 'back') => isOpen() && !isOpenedTwice(JSON.stringify([way, quiz.answers]))
  const goOn = () => {
    if (!mayGo('on')) return
    // The quiz ends here: the screen closes, and the caller gets the config with the results key,
    // if it gave a callback. The return leaves the quiz's own config at the last question.
    if (next.config.resultsKey) {
      goBack()
      setCachedParams?.(next.config)
      return
    }
    // Files the current question under the key of the next one. If question 1 of group 'a' leads
    // to question 2, the entry for question 2 holds 'a' and '1'.
    quiz.setPrevQuestion(
      generateQuestionKey(next.config),
      config.questionGroup ?? '',
      config.questionNumber ?? '',
    )
    quiz.setConfig(next.config)
  }
  const leave = () => {
    if (!mayGo('back')) return
    // Question 1 has nothing before it in the quiz, so going back closes the screen.
    if (current === 1) goBack()
    else quiz.setConfig(prev.config)
  }
  // Asks for the question again in any case, but for the start page only if it is missing.
  const retry = () => {
    void refetch()
    if (!start) void askForStart()
  }

  return (
    <Screen
      analyticsName="GuidedSellingQuestion"
      screenTestId="GuidedSelling-screen"
      style={{ backgroundColor }}
    >
      <OverlayError
        overlayErrorTestId="guided-selling-question-error"
        showError={!loading && !page?.areas?.length}
        onPressCta={retry}
      >
        <ScrollView
          // The key resets the scroll position for each question.
          key={question}
          testID="guided-selling-scroll-pane"
          showsVerticalScrollIndicator={false}
          scrollEnabled={!loading}
        >
          {loading ? <QuestionsLoading /> : page?.areas && <GuidedSelling areas={page.areas} />}
        </ScrollView>
      </OverlayError>
      <View style={[styles.footer, { backgroundColor }]}>
        <Progress steps={steps} current={current} />
        <View style={styles.ways}>
          <View style={styles.way}>
            <FauxLink
              fauxLinkTestId="navigation-prev"
              accessibilityRole="button"
              text={prev.text}
              fontStyle={FontStyle.BUTTON}
              onPress={leave}
              style={styles.back}
              textStyle={styles.backText}
            />
          </View>
          <View style={styles.way}>
            <Button
              type="secondary"
              touchableTestId="navigation-next"
              text={next.text}
              disabled={!quiz.selectedAnswers?.length}
              onPress={goOn}
            />
          </View>
        </View>
      </View>
    </Screen>
  )
}
