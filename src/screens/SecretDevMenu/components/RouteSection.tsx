import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { navigate } from '@/navigation/service/navigationService'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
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
      style={{ marginTop: Spacing.M }}
      onPress={() => navigate(route)}
    >
      <Text textTestId={`${testId}-navigation-button-text`} fontStyle={FontStyle.BUTTON}>
        {buttonText}
      </Text>
    </Button>
  </Section>
)
