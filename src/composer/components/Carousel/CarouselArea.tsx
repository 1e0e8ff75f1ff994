/*
 * Puts an optional title above a ReanimatedCarousel. It uses the title, test id and outer style
 * itself and hands the other props on to the carousel, which bounces here although it does not by
 * default.
 */
import { Children, type PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import type { Accessibility } from '@/composer/pressOf'
import { Container } from '@/composer/widgets/Container/Container'
import { Title } from '@/composer/widgets/Title/Title'
import { Spacing } from '@/theme/sizes'
import { ReanimatedCarousel, type ReanimatedCarouselProps } from './ReanimatedCarousel'

type CarouselAreaProps = PropsWithChildren<
  Pick<ReanimatedCarouselProps, 'itemsToShow' | 'offset' | 'spacing'> & {
    title?: string
    accessibility?: Pick<Accessibility, 'testID'>
    /**
     * Comes after the default bottom margin, so it can replace it.
     */
    containerStyle?: StyleProp<ViewStyle>
  }
>

/** A carousel with its title. It renders nothing when there are no slides. */
export function CarouselArea(props: CarouselAreaProps) {
  const { title, accessibility, containerStyle, children, ...carousel } = props
  // Tested before anything is drawn, so an empty list leaves no lone title behind.
  if (!Children.count(children)) return null
  return (
    <View testID={accessibility?.testID} style={[{ marginBottom: Spacing.L }, containerStyle]}>
      {!!title && (
        <Container>
          <Title properties={{ text: title, size: 'h3' }} />
        </Container>
      )}
      <ReanimatedCarousel {...carousel} bounces>
        {children}
      </ReanimatedCarousel>
    </View>
  )
}
