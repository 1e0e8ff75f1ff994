/*
 * Tests the legal text screen against a fake backend that returns one object holding the texts by
 * name. The first test goes through failure, retry and success; the second covers a response that
 * arrives but has no text for the requested type.
 */
import { screen, userEvent } from '@testing-library/react-native'
import { ResourceType } from '@/navigation/service/resources'
import { renderApp } from '@/testing/renderApp'
import { Resource } from './Resource'

const resources = {
  dataPrivacy: null,
  discountsTermsAndConditions: null,
  promotionsTermsAndConditions: { id: '1', title: 'Promotions', content: '<p>A point for each pound</p>' },
  termsAndConditions: null,
  reviewsTermsAndConditions: null,
  checkoutClickAndCollect: null,
  newsletterTermsAndConditions: null,
  socialMediaTermsAndConditions: null,
}
/**
 * This type is looked up under promotionsTermsAndConditions, the one entry above that is not null.
 */
const params = { resourceType: ResourceType.OCL_TERMS_CONDITIONS }

it('shows the requested legal text after another try', async () => {
  let isDown = true
  renderApp(<Resource route={{ params }} />, {
    answers: {
      // Being a function, the answer is worked out per request, so the retry sees the new value of
      // isDown.
      GetCMSResources: () => (isDown ? { status: 400 } : { body: { data: { cmsResources: resources } } }),
    },
  })
  const retry = await screen.findByRole('button', { name: 'Tap to try again' })
  isDown = false
  await userEvent.press(retry)
  expect(await screen.findByText('A point for each pound')).toBeOnTheScreen()
})

it('stays empty without a text', async () => {
  renderApp(<Resource route={{ params: { resourceType: ResourceType.CLICK_AND_COLLECT } }} />, {
    answers: { GetCMSResources: { body: { data: { cmsResources: resources } } } },
  })
  expect(await screen.findByTestId('resource-content')).toBeEmptyElement()
  expect(screen.queryByRole('button')).toBeNull()
})
