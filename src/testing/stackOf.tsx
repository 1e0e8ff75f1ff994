import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import { PageMoments } from '@/navigation/PageMoments'
import { navigationRef } from '@/navigation/service/navigationService'

const Stack = createNativeStackNavigator()
const Empty = () => null

/**
 * Builds the app's navigation with one stack, open at its first screen. Pass null for a screen that is only a target.
 */
export const stackOf = <Props extends object>(screens: Record<string, ComponentType<Props> | null>) => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator screenLayout={({ children }) => <PageMoments>{children}</PageMoments>}>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={(component ?? Empty) as ComponentType} />
      ))}
    </Stack.Navigator>
  </NavigationContainer>
)
