/*
 * Adapts the general header to a page: it turns on the safe area insets, fixes the size of the
 * left icon and shows the text as a heading.
 */
import { Header, type HeaderProperties } from '../Header/Header'
import { TextWidget } from '../Text/TextWidget'

type NavHeaderProps = {
  /**
   * Leaves out the inset setting, which the widget decides itself, and the background, which
   * arrives under another name.
   */
  properties?: Omit<HeaderProperties, 'backgroundColor' | 'withSafeAreaInsets'> & {
    text?: string
    backgroundColor2?: HeaderProperties['backgroundColor']
  }
  testID?: string
}

/** The header of a page that was opened from another one. */
export function NavHeader({ properties, testID = 'nav-header' }: NavHeaderProps) {
  // `left` is taken out of the rest because its size is replaced: 34 comes after the spread and
  // wins over a given size.
  const { text, left, backgroundColor2, ...rest } = properties ?? {}
  return (
    <Header
      properties={{
        ...rest,
        backgroundColor: backgroundColor2,
        left: left && { ...left, size: 34 },
        withSafeAreaInsets: true,
      }}
      testID={testID}
    >
      {!!text && (
        <TextWidget
          accessibilityRole="header"
          properties={{ text, size: 'h2', accessibility: { testID: `${testID}-text` } }}
        />
      )}
    </Header>
  )
}
