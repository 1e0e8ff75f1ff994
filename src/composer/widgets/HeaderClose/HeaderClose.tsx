import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { Header, type HeaderProperties } from '../Header/Header'
import { TextWidget } from '../Text/TextWidget'

type HeaderCloseProps = { properties?: HeaderProperties & { title?: string }; testID?: string }

/** The header of a page that opens on top of another. Its icon is always a cross, whatever the layout says. */
export function HeaderClose({ properties, testID = 'header-close' }: HeaderCloseProps) {
  const { title, ...rest } = properties ?? {}
  return (
    <Header
      properties={{
        ...rest,
        right: {
          ...rest.right,
          type: 'Cross',
          size: 32,
          action: 'goBack',
          accessibility: { label: translateTemplate`Close`, hint: translateTemplate`Tap to close` },
        },
      }}
      style={{ paddingVertical: Spacing.M }}
      testID={testID}
    >
      {!!title && <TextWidget accessibilityRole="header" properties={{ text: title, size: 'h2' }} />}
    </Header>
  )
}
