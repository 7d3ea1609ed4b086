/*
 * Wraps stories in the surroundings that components expect: one frame for forms, one navigator for
 * screens. inStack returns a component, so call it once at module level; a call during a render
 * would give a new type and remount the whole navigator.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator, type StackScreenProps} from '@react-navigation/stack'
import type {ComponentType, PropsWithChildren} from 'react'
import {StyleSheet} from 'react-native'
import {LanguageProvider} from '@/core/texts/LanguageProvider'
import {useI18nClient} from '@/core/texts/useI18nClient'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigationRef} from '@/routing/navigationRef'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import {ScrollView} from './containers'

/** What the application gives its forms: texts, and the modal that choices open in. */
export const FormFrame = ({children}: PropsWithChildren) => (
  <LanguageProvider i18n={useI18nClient()}>
    <ModalProvider>
      <ScrollView>{children}</ScrollView>
    </ModalProvider>
  </LanguageProvider>
)

/**
 * Neither route takes parameters.
 */
type Screens = Record<'Start' | 'Screen', undefined>
const Stack = createStackNavigator<Screens>()

/**
 * Pushes the screen on top of itself, which gives that screen something to go back to.
 */
const Start = ({navigation}: StackScreenProps<Screens>) => (
  <ZuntoButton label="Start" onPress={() => navigation.navigate('Screen')} style={styles.start} />
)

/** A screen that can be left: it opens from another one, in a stack that draws its header. */
export const inStack = (screen: ComponentType) =>
  function InStack() {
    // The title is switched off, as the container would otherwise set the browser's document
    // title.
    return (
      <NavigationContainer ref={navigationRef} documentTitle={{enabled: false}}>
        <Stack.Navigator screenOptions={{headerMode: 'screen', cardStyle: styles.card}}>
          <Stack.Screen name="Start" component={Start} options={{headerShown: false}} />
          <Stack.Screen name="Screen" component={screen} />
        </Stack.Navigator>
      </NavigationContainer>
    )
  }

/**
 * Start has no header, so the larger top margin keeps its button clear of the edge.
 */
const styles = StyleSheet.create({
  card: {flex: 1, backgroundColor: 'white'},
  start: {margin: 20, marginTop: 80},
})
