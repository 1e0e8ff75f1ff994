/*
 * Lays a logo and its two side slots over one another inside the shared `Header`. `left` and
 * `right` are taken out of the props before the rest are spread, so `Header` gets them as part of
 * its children and not as its own slots.
 */
import { StyleSheet, View } from 'react-native'
import { LOGO_SIZE } from '@/theme/sizes'
import { CloseButton } from '../CloseButton/CloseButton'
import { Logo } from '../Logo/Logo'
import { Header, type HeaderProps } from './Header'

type HeaderLogoProps = Pick<HeaderProps, 'left' | 'right' | 'useInsets' | 'containerStyles'> & {
  headerLogoTestId?: string
  /** Use "light" on dark backgrounds. */
  display?: 'light' | 'dark'
}

/**
 * The sides are positioned absolutely, so their widths take no room from the logo and cannot push
 * it off centre. The z-index keeps them above the logo where they overlap.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  left: { position: 'absolute', left: 0, zIndex: 1 },
  right: { position: 'absolute', right: 0, zIndex: 1 },
})

/** A header whose logo is centred whatever is beside it. By default it has a back button. */
export const HeaderLogo = ({ headerLogoTestId: id, display, left, right, ...rest }: HeaderLogoProps) => (
  <Header headerTestId={id} {...rest}>
    <View style={styles.middle}>
      {left && (
        <View testID={id && `${id}-left`} style={styles.left}>
          {left}
        </View>
      )}
      <Logo size={LOGO_SIZE} mode={display} />
      <View testID={id && `${id}-right`} style={styles.right}>
        {right ?? <CloseButton inline display={display} />}
      </View>
    </View>
  </Header>
)
