/*
 * Shows a scroll view inside the page frame, filled with ten equal cards so that there is
 * something to scroll. A spacer follows each card, and the `Fragment` carries the key because
 * every step yields both. The frame is given a name, so the story also goes through the tracking
 * of screen views.
 */
import { group } from '@catalogue'
import { Fragment } from 'react'
import { Card } from '../Card/Card'
import { Container } from '../Container/Container'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { SpacingWidget } from '../Spacing/SpacingWidget'
import { Title } from '../Title/Title'
import { ScrollView } from './ScrollView'

group('Composer|ScrollView').add('default', () => (
  <ScreenWidget name="Storybook Screen">
    <ScrollView>
      <Container>
        {Array.from({ length: 10 }, (_, i) => (
          <Fragment key={i}>
            <Card properties={{ shadowLevel: 1, paddings: { top: 'S', bottom: 'S', left: 'M', right: 'M' } }}>
              <Title properties={{ text: 'Vitamins', size: 'h5' }} />
            </Card>
            <SpacingWidget properties={{ size: 'M' }} />
          </Fragment>
        ))}
      </Container>
    </ScrollView>
  </ScreenWidget>
))
