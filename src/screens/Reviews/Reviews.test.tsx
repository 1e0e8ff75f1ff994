/*
 * Drives the reviews screen through a fake backend and checks both what is shown and which
 * variables are sent. The open helper renders the screen, lets the first requests finish and
 * returns tools for the rest of the test. Time is faked, so a test has to call settle, or use a
 * query that waits, before it looks at the result of a request. The last test calls the percentage
 * calculation directly, without a screen.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native'
import { defaultContext, LocalesContext } from '@/regional/locales'
import type { Sent } from '@/testing/fakeBackend'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import type { GetReviewsQueryVariables } from './GetReviews.generated'
import { percentDistribution } from './reviewFigures'
import { Reviews } from './Reviews'

jest.useFakeTimers()

/**
 * Builds a review with 12 positive and 3 negative votes. The given fields are spread last, so they
 * replace the defaults.
 */
const aReview = (fields: object = {}) => ({
  __typename: 'Review',
  id: '1-1',
  rating: 4,
  submissionTime: '2026-01-05T10:00:00.000Z',
  reviewText: 'Tastes of mint',
  title: null,
  userNickname: null,
  totalPositiveFeedbackCount: 12,
  totalNegativeFeedbackCount: 3,
  ...fields,
})

/**
 * The label equals the id, so a test can use one string for both.
 */
const options = (...ids: string[]) => ids.map((id) => ({ __typename: 'ReviewOption', id, label: id }))

/**
 * Only id, totalResults and entries follow the argument. The statistics stay at 3 reviews even for
 * an empty page, so a test for an empty list depends on entries and totalResults.
 */
const aPage = (entries: object[]) => ({
  body: {
    data: {
      reviews: {
        __typename: 'ReviewsPage',
        id: `page of ${entries.length}`,
        limit: 30,
        totalResults: entries.length,
        entries,
        statistics: {
          __typename: 'ReviewStatistics',
          id: '1',
          numberOfReviews: 3,
          ratingDistribution: {
            __typename: 'RatingDistribution',
            ...{ one: 0, two: 0, three: 1, four: 2, five: 0 },
          },
        },
        currentSort: 'HELPFULNESS_DESCENDING',
        currentFilter: 'ALL',
        availableSortOptions: options('HELPFULNESS_DESCENDING', 'RATING_ASCENDING'),
        availableFilterOptions: options('ALL', 'FOUR_STAR'),
      },
    },
  },
})

const feature = (name: string, ...reviews: string[]) => ({
  __typename: 'Feature',
  feature: name,
  reviews,
  mentions: reviews.length,
})
/**
 * Taste is on both sides with different reviews, so two chips read 'Taste (1)'. That lets a test
 * prove that the side is part of the choice.
 */
const prosAndCons = {
  __typename: 'ProsAndCons',
  pros: [feature('Taste', '1-1')],
  cons: [feature('Taste', '1-2'), feature('Price', '1-3')],
}

/**
 * The outer id goes to the basket sheet, the inner product id to the review list. The rating of
 * 3.7 fits the distribution above: (1 × 3 + 2 × 4) / 3 is about 3.67.
 */
const product = { id: 'small', name: 'Tea', rating: 3.7, product: { id: '1' } }

/**
 * The answers given by a test are spread after the defaults and so replace them by operation name.
 */
async function open(answers = {}, entries = [aReview()], countryCode = 'GB') {
  const locales = { ...defaultContext.locales, countryCode }
  const { backend } = renderApp(
    <LocalesContext value={{ ...defaultContext, locales }}>
      <Reviews route={{ params: { productData: product } }} />
    </LocalesContext>,
    {
      answers: {
        GetReviews: () => aPage(entries),
        GetProsAndCons: { body: { data: { prosAndCons } } },
        ...answers,
      },
    },
  )
  // Moves the fake clock on by 500 ms inside act, so that the resulting state updates are rendered
  // before the next check.
  const settle = () => act(() => jest.advanceTimersByTimeAsync(500))
  await settle()
  return {
    backend,
    settle,
    // Gives the variables of the GetReviews requests sent so far. The newest is last, which is why
    // the tests read slice(-1).
    asked: () => backend.variablesOf<GetReviewsQueryVariables>('GetReviews'),
  }
}

// An unmounted screen releases its queries a moment later; without this wait they would refetch in the next test.
afterEach(() => jest.advanceTimersByTimeAsync(100))
beforeEach(() => void jest.spyOn(logSink, 'error').mockReturnValue(undefined))

it('keeps the search, sorting and filters when one of them changes', async () => {
  const { asked, settle } = await open()
  // Returns just the variables that differ between the last request before the action and the last
  // one after it. Values are compared as JSON, so two arrays with the same ids count as equal. If
  // the action sends no request, both are the same one and the result is an empty object. The
  // parameter act hides the imported act here, while settle still uses the imported one.
  const changes = async (act: () => unknown) => {
    const [before = {}] = asked().slice(-1)
    await act()
    await settle()
    const [after = {}] = asked().slice(-1)
    return Object.fromEntries(
      Object.entries(after).filter(
        ([name, value]) => JSON.stringify(value) !== JSON.stringify(before[name as never]),
      ),
    )
  }
  // Sorting and filtering share one picker, so the same test ID serves both. The new value takes
  // effect through the update button.
  const pick = async (link: string, value: string, button: string) => {
    await userEvent.press(screen.getByText(link))
    fireEvent(screen.getByTestId('sort-drawer-form-picker'), 'valueChange', value)
    await userEvent.press(screen.getByText(button))
  }
  // The pros are rendered before the cons, so for a name on both sides place 0 is the pro and
  // place 1 the con.
  const chip = (name: string, place = 0) => userEvent.press(screen.getAllByText(name)[place] ?? screen.root)

  expect(
    await changes(() => {
      // The ampersand and the quotes must reach the backend, and the text on the screen, exactly
      // as typed.
      fireEvent.changeText(screen.getByTestId('search-form-term-input'), 'mint & "tea"')
      fireEvent(screen.getByTestId('search-form-term-input'), 'submitEditing')
    }),
  ).toEqual({ search: 'mint & "tea"' })
  expect(screen.getByText(`Showing reviews for the search 'mint & "tea"'`)).toBeOnTheScreen()
  expect(await changes(() => pick('Sort', 'RATING_ASCENDING', 'Update sort'))).toEqual({
    sort: 'RATING_ASCENDING',
  })
  expect(await changes(() => pick('Filter', 'FOUR_STAR', 'Update filter'))).toEqual({ filter: 'FOUR_STAR' })
  expect(await changes(() => chip('Taste (1)'))).toEqual({ reviewsIds: ['1-1'] })
  // The same word among the cons is another choice, and takes the place of the first.
  expect(await changes(() => chip('Taste (1)', 1))).toEqual({ reviewsIds: ['1-2'] })
  // A second press on the chosen chip drops the choice, which sends an empty list of ids.
  expect(await changes(() => chip('Taste (1)', 1))).toEqual({ reviewsIds: [] })
  expect(await changes(() => userEvent.press(screen.getByText('Clear search')))).toEqual({ search: '' })
})

it('shows "no results found", not "No reviews", if only a search finds none', async () => {
  const { settle } = await open({
    // The answer depends on the request: a body with 'zebra' in it gets no entries, while the
    // first load gets one.
    GetReviews: ({ body }: Sent) => aPage(JSON.stringify(body).includes('zebra') ? [] : [aReview()]),
  })
  fireEvent.changeText(screen.getByTestId('search-form-term-input'), 'zebra')
  fireEvent(screen.getByTestId('search-form-term-input'), 'submitEditing')
  await settle()
  expect(screen.getByText('Sorry, no results found')).toBeOnTheScreen()
  expect(screen.queryByText('No reviews')).toBeNull()
})

// The answer already has 13 positive votes, so adding the shopper's own vote on top of it would
// show 14.
it('counts a vote once, whether the answer holds it already or not', async () => {
  const { backend, settle } = await open({
    VoteReviewHelpfulness: {
      body: { data: { reviewVoteHelpfulness: aReview({ totalPositiveFeedbackCount: 13 }) } },
    },
  })
  await userEvent.press(screen.getByText('Useful (12)'))
  expect(await screen.findByText('Useful (13)')).toBeOnTheScreen()
  await userEvent.press(screen.getByText('Not useful (3)'))
  // One request for two presses: after the first vote, the press on the other button sends
  // nothing.
  expect(backend.sentTo('VoteReviewHelpfulness')).toHaveLength(1)
  // The promise is taken before the clock moves and awaited afterwards, because work that waits
  // for a timer cannot finish until settle advances it.
  const told = backend.told()
  await settle()
  expect(await told).toContainEqual(
    expect.arrayContaining(['reviews_helpfulness_vote', { reviewId: '1-1', vote: 'POSITIVE' }]),
  )
})

/**
 * A response that arrives normally but holds null for the field, as opposed to a request that
 * fails.
 */
const nothing = (field: string) => ({ body: { data: { [field]: null } } })

// The first case supplies no answers for the two mutations, the second answers both with null.
// Both must end the same way.
it.each([
  ['cannot be sent', {}],
  [
    'are answered with null',
    {
      VoteReviewHelpfulness: nothing('reviewVoteHelpfulness'),
      ReportReview: nothing('reviewReportReview'),
    },
  ],
])('takes back a vote and a report that %s', async (_, answers) => {
  await open(answers)
  await userEvent.press(screen.getByText('Not useful (3)'))
  await userEvent.press(screen.getByText('Report'))
  expect(await screen.findByText('Not useful (3)')).toBeOnTheScreen()
  expect(await screen.findByText('Report')).toBeOnTheScreen()
  // getByText throws if it finds more than one match, so the two failures together may show this
  // message just once.
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen()
})

it('says that reviews answered with null have failed, not that there are none', async () => {
  await open({ GetReviews: nothing('reviews') })
  expect(screen.getByText('Oops, something went wrong')).toBeOnTheScreen()
})

// In GB an empty list offers the button and the pros and cons are requested once. In NL a text
// about an email replaces the button, and that request is not sent.
it.each([
  ['GB', 'Write a review', 1],
  ['NL', /you will receive an email asking you to leave a review/, 0],
])('tells in %s how a first review is written', async (country, text, requests) => {
  const { backend } = await open({}, [], country)
  expect(screen.getByText('No reviews')).toBeOnTheScreen()
  expect(screen.getByText(text)).toBeOnTheScreen()
  expect(backend.sentTo('GetProsAndCons')).toHaveLength(requests)
})

// With 3 reviews, 2 of them with five stars, the share is 2 / 3 × 100, about 66.7. A null count
// becomes 0, and so do all shares if the total is 0 or the distribution is null, where a plain
// division could give NaN.
it('calculates the share of each star rating, also without any reviews', () => {
  const none = { five: 0, four: 0, three: 0, two: 0, one: 0 }
  const stars = { five: 2, four: null, three: 1, two: 0, one: 0 }
  expect(percentDistribution(stars, 3)).toEqual({ ...none, five: (2 / 3) * 100, three: (1 / 3) * 100 })
  expect(percentDistribution(stars, 0)).toEqual(none)
  expect(percentDistribution(null, 3)).toEqual(none)
})
