/*
 * Shows an onboarding slide in the catalogue, once with fixed content and once with title, index
 * and description taken from controls. Both stories go through one wrapper, which fills in the
 * slide's props and puts it on a Screen.
 */
import { group, number, text } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { OnboardingSlide, type OnboardingSlideProps } from '../OnboardingSlide'
import { SampleAction } from './SampleAction'

const image = require('../../../../assets/images/graphics/graphic-1.svg')

/**
 * The spread comes last, so a story's props win over these defaults. That holds for renderActions
 * too: a story that passes its own replaces the sample button.
 */
const WrappedOnboardingSlide = (props: Partial<OnboardingSlideProps>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <OnboardingSlide
      title="Hello!"
      description="Hello and welcome to the best app in the world"
      image={image}
      slideIndex={0}
      onboardingSlideTestID="storybook-test-id"
      titleAccessibilityLabel=""
      titleAccessibilityHint=""
      renderActions={() => (
        <SampleAction
          actionAccessibilityLabel="Tap to set app tracking preferences"
          actionAccessibilityHint="It will open a dialog to ask whether you want to allow app tracking or not"
        />
      )}
      {...props}
    />
  </Screen>
)

group('Components|Onboarding/OnboardingSlide')
  .add('default', () => <WrappedOnboardingSlide />)
  .add('playground', () => (
    <WrappedOnboardingSlide
      title={text('title', 'Hello!')}
      slideIndex={number('slideIndex', 0)}
      description={text('description', 'Hello and welcome to the best app in the world')}
    />
  ))
