import { group } from '@catalogue'
import { SubmitReview } from '../SubmitReview'

group('SmartComponents|SubmitReview/SubmitReview').add('default', () => <SubmitReview productId="123abc" />)
