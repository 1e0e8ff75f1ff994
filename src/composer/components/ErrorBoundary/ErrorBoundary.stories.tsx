import { boolean, group } from '@catalogue'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { StoryFrame } from '@/composer/StoryFrame'
import { Card } from '@/composer/widgets/Card/Card'
import { Title } from '@/composer/widgets/Title/Title'

const paddings = { top: 'ML', right: 'ML', bottom: 'ML', left: 'ML' } as const

function ThrowError(): never {
  throw new Error('Error!')
}

/** Renders one block for each entry of `errors`; a block throws when its entry is true. */
const WrappedErrorBoundary = ({ errors }: { errors: boolean[] }) => (
  <StoryFrame>
    {errors.map((isFailing, i) => (
      <ErrorBoundary
        // An error boundary keeps its error until it is remounted.
        key={`${i} ${isFailing}`}
        fallback={<Title properties={{ text: `Error ${i + 1}`, size: 'h3' }} />}
      >
        <Card properties={{ paddings, shadowLevel: 0 }}>
          <Title properties={{ text: `Card ${i + 1}`, size: 'h1' }} />
          {isFailing && <ThrowError />}
        </Card>
      </ErrorBoundary>
    ))}
  </StoryFrame>
)

group('Composer|ErrorBoundary')
  .add('default', () => <WrappedErrorBoundary errors={[false, false, false]} />)
  .add('playground', () => (
    <WrappedErrorBoundary
      errors={[boolean('Error 1', false), boolean('Error 2', false), boolean('Error 3', false)]}
    />
  ))
