import {Fragment, type PropsWithChildren} from 'react'
import {KeyboardAvoidingView, Modal, StyleSheet, View} from 'react-native'
import {useWindowBack} from '@/platform/backButton/useWindowBack'
import {returnFocus} from '../focus/moveFocus'
import {Surroundings} from '../Surroundings'
import {ModalContext} from './ModalContext'
import {SlotBlur} from './SlotBlur'
import {SlotContent} from './SlotContent'
import {useSlot} from './useSlot'
import {useWindowTurn} from './useWindowTurn'

/** The second tap of whoever taps a button twice lands beside the modal that the first one has opened. */
const SECOND_TAP = 500

/** One modal at a time for the whole application, in a window of its own above everything. */
export const ModalProvider = ({children}: PropsWithChildren) => {
  const {isOpen, modal, component, options, openModal, closeModal} = useSlot()
  const {isStatic, customStyles, ...windowProps} = options
  const closeNow = () => closeModal({overridInteractionManager: true})
  const onRequestClose = useWindowBack(isOpen, closeNow)
  const {turn, isVisible, onFaded} = useWindowTurn(isOpen)
  const pressBeside = () => {
    if (Date.now() - modal.openedAt > SECOND_TAP) closeNow()
  }

  return (
    <ModalContext value={{openModal, closeModal, isModalOpen: isOpen}}>
      {children}
      <SlotBlur isShown={isOpen && !customStyles} />
      <Modal
        key={turn}
        {...windowProps}
        visible={isVisible}
        hardwareAccelerated
        onRequestClose={onRequestClose}
        onDismiss={() => {
          onFaded()
          returnFocus()
        }}
      >
        {customStyles ? (
          <Fragment key={modal.key}>{component}</Fragment>
        ) : (
          <KeyboardAvoidingView behavior="padding" style={styles.window}>
            <View style={styles.frame}>
              {/* First in the tree, so that the focus moves into it; drawn above the others. */}
              <SlotContent key={modal.key} isOpen={isOpen}>
                {component}
              </SlotContent>
              <Surroundings style={styles.backdrop} onPress={isStatic ? undefined : pressBeside} />
            </View>
          </KeyboardAvoidingView>
        )}
      </Modal>
    </ModalContext>
  )
}

const styles = StyleSheet.create({
  window: {flex: 1},
  frame: {flex: 1, justifyContent: 'center', padding: 20},
  backdrop: {...StyleSheet.absoluteFill, zIndex: 1},
})
