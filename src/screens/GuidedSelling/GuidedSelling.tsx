import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Button } from '@/components/Button/Button'
import { HeaderArrow } from '@/components/Header/HeaderArrow'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
import { Screen } from '@/components/Screen/Screen'
import { SheetContainer } from '@/components/SheetContainer/SheetContainer'
import { useGuidedSellingContext, type GuidedSellingConfig } from '@/guided-selling/guidedSelling'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { push } from '@/navigation/service/navigationService'
import type { RouteParams } from '@/navigation/service/routeParams'
import { GuidedSellingStackScreens } from '@/navigation/service/routes'
import { useResetStack } from '@/navigation/service/useResetStack'
import { GuidedSelling as Areas } from '@/smart-components/GuidedSelling/GuidedSelling'
import { usePage } from './usePage'

const { GUIDED_SELLING, GUIDED_SELLING_QUESTION } = GuidedSellingStackScreens

type GuidedSellingProps = { route: { params?: RouteParams['GuidedSelling:GuidedSelling'] } }

const styles = StyleSheet.create({ button: { flexGrow: 0 } })

/** Shows a quiz's start page, and later its results. A link to a question opens that question on top. */
export function GuidedSelling({ route }: GuidedSellingProps) {
  const { campaign: linked = '', questionGroup, questionNumber, resultsKey } = route.params ?? {}
  const quiz = useGuidedSellingContext()
  const resetStack = useResetStack()
  const [results, setCachedParams] = useState<GuidedSellingConfig>()
  // A start page may lead into another campaign. The results are then that one's.
  const campaign = results?.campaign || linked
  const { isReady, page, loading, hasFailed, retry } = usePage(campaign, resultsKey, results)
  const next = page?.navigation?.next

  function openQuestion(question: { [field in keyof GuidedSellingConfig]?: string | null }) {
    const played = question.campaign || campaign
    // Otherwise the question screen would first show this question, even if the shopper had got further.
    quiz.setCampaign(played)
    push(GUIDED_SELLING_QUESTION, {
      campaign: played,
      questionGroup: question.questionGroup ?? undefined,
      questionNumber: question.questionNumber ?? undefined,
      setCachedParams,
    })
  }

  // The next shopper must not see the previous shopper's question or results.
  useOnShopperGone(() => resetStack(GUIDED_SELLING, { campaign: linked }), { atOnce: true })

  const [isLinkOpen, setLinkOpen] = useState(!questionNumber)
  const openLinkedQuestion = useEffectEvent(() => {
    setLinkOpen(true)
    const question = { campaign, questionGroup, questionNumber }
    // Otherwise the quiz would go on where it was left.
    quiz.setConfig(question)
    openQuestion(question)
  })
  useEffect(() => {
    if (isReady && !isLinkOpen) openLinkedQuestion()
  }, [isReady, isLinkOpen])

  return (
    <Screen analyticsName="GuidedSelling" screenTestId="GuidedSelling-screen">
      {/* The quiz may have ended by the time its link is opened, so the error needs a back button. */}
      {hasFailed && <HeaderArrow headerArrowTestId="guided-selling-header" useInsets={false} />}
      <OverlayError overlayErrorTestId="guided-selling-error" showError={hasFailed} onPressCta={retry}>
        <OverlayLoader loading={loading} overlayLoaderTestId="categories-list-overlay-loader">
          <ScrollView testID="guided-selling-scroll-panel" showsVerticalScrollIndicator={false}>
            {page?.areas && <Areas areas={page.areas} />}
          </ScrollView>
        </OverlayLoader>
        {next?.config && (
          <SheetContainer>
            <Button
              type="secondary"
              touchableTestId="navigation-next"
              text={next.text ?? ''}
              onPress={() => next.config && openQuestion(next.config)}
              style={styles.button}
            />
          </SheetContainer>
        )}
      </OverlayError>
    </Screen>
  )
}
