import { View } from 'react-native'
import { CloseButton } from '@/components/CloseButton/CloseButton'
import { Header } from '@/components/Header/Header'
import { OCLLogo } from '@/components/OCL/OCLLogo/OCLLogo'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { inert } from '@/platform/inert'

/** This header has a button that closes the whole flow. */
export const OCLSignUpHeader = () => (
  <View {...inert(!useIsFocused())}>
    <Header headerTestId="ocl-sign-up-header">
      <OCLLogo />
      <CloseButton />
    </Header>
  </View>
)
