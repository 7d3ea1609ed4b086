import {createContext, isValidElement, useEffect, type ComponentType} from 'react'
import {StyleSheet, View} from 'react-native'
import {useNavigation, useRoute} from '@react-navigation/native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {DialogContext} from '@/design-system/components/headings'
import {backButton} from '@/platform/backButton'
import {useModalSlot} from '../modal-slot/ModalContext'
import {useDialogFocus} from './useDialogFocus'
import {useModal, type RouteModalParams} from './useModal'

/** Offered to what a "Modal" route shows. Not the app-wide slot's context of the same name. */
const ModalContext = createContext<{closeModal: () => void}>({closeModal: () => {}})

/** The screen of the route "Modal". */
export const ModalScreen = () => {
  const {name = '', label, component} = useRoute().params as RouteModalParams
  const {closeModal} = useModal({name})
  const navigation = useNavigation()
  const dialog = useDialogFocus()

  // The app-wide modal lies above every route, also above one that opened after it.
  const {isModalOpen} = useModalSlot()
  useEffect(() => {
    if (isModalOpen) return
    return backButton.subscribe(() => {
      navigation.goBack()
      return true
    })
  }, [navigation, isModalOpen])

  const Content = component as ComponentType
  return (
    <View ref={dialog} style={styles.screen} role="dialog" aria-modal aria-label={label} tabIndex={-1}>
      <SafeAreaView style={styles.screen}>
        <ModalContext value={{closeModal}}>
          <DialogContext value>{isValidElement(component) ? component : <Content />}</DialogContext>
        </ModalContext>
      </SafeAreaView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1},
})
