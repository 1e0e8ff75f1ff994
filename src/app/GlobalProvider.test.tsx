import { screen } from '@testing-library/react-native'
import { Text } from '@/components/Text/Text'
import type { Answers } from '@/testing/fakeBackend'
import { renderApp } from '@/testing/renderApp'
import { useGlobalData } from '@/utils/globalData'

function Probe() {
  const { globalData, globalDataError, globalDataLoading } = useGlobalData()
  if (globalDataLoading) return null
  return <Text>{globalDataError?.message ?? `${globalData?.staticAlerts?.length} alerts`}</Text>
}

it.each<[string, Answers[string]]>([
  ['0 alerts', { body: { data: { cmsGlobal: { globalBanners: null, staticAlerts: [] } } } }],
  ['Out of order', { body: { errors: [{ message: 'Out of order' }] } }],
])('gives the screens the shared alerts, or the reason why there are none: %s', async (text, CMSGlobal) => {
  renderApp(<Probe />, { answers: { CMSGlobal } })
  expect(await screen.findByText(text)).toBeOnTheScreen()
})
