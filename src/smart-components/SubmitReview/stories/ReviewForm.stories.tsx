import { action, group } from '@catalogue'
import { createRef } from 'react'
import { Screen } from '@/components/Screen/Screen'
import type { FormHandle } from '@/forms/formHandle'
import { ReviewForm, type ReviewValues } from '../ReviewForm'

group('SmartComponents|SubmitReview/ReviewForm').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <ReviewForm onSubmit={action('onSubmit')} innerRef={createRef<FormHandle<ReviewValues>>()} />
  </Screen>
))
