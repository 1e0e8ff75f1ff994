import { Button } from '@/components/Button/Button'
import { navigate } from '@/navigation/service/navigationService'
import { Spacing } from '@/theme/sizes'
import { Section } from './Section'

type RouteSectionProps = {
  title: string
  buttonText: string
  route: 'Storybook' | 'ComposerPlayground'
  testId: string
}

export const RouteSection = ({ title, buttonText, route, testId }: RouteSectionProps) => (
  <Section title={title} titleTestId={`${testId}-section-title`}>
    <Button
      touchableTestId={`${testId}-navigation-button`}
      textTestId={`${testId}-navigation-button-text`}
      text={buttonText}
      style={{ marginTop: Spacing.M }}
      onPress={() => navigate(route)}
    />
  </Section>
)
