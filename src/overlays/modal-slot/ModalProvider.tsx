import {useEffect, type PropsWithChildren} from 'react'
import {Modal, Pressable, StyleSheet, View} from 'react-native'
import {metrics} from '@/design-system/theme/metrics'
import {backButton} from '@/platform/backButton'
import {Blur} from '@/platform/blur'
import {ModalContext} from './ModalContext'
import {useSlot} from './useSlot'

/** One modal at a time for the whole application, in a window of its own above everything. */
export const ModalProvider = ({children}: PropsWithChildren) => {
  const {isOpen, name, component, options, openModal, closeModal} = useSlot()
  const {isStatic, customStyles, ...windowProps} = options
  const closeNow = () => closeModal({overridInteractionManager: true})

  // The window closes itself on Escape; nobody beneath it may hear the key too.
  useEffect(() => (isOpen ? backButton.subscribe(() => true) : undefined), [isOpen])

  return (
    <ModalContext value={{openModal, closeModal, isModalOpen: isOpen}}>
      {children}
      <Modal
        {...windowProps}
        visible={isOpen}
        hardwareAccelerated
        accessibilityLabel={name}
        onRequestClose={closeNow}
      >
        {customStyles ? (
          component
        ) : (
          <View style={styles.frame}>
            <View style={styles.content}>{component}</View>
            <Pressable
              style={styles.backdrop}
              accessible={false}
              focusable={false}
              disabled={isStatic}
              onPress={closeNow}
            />
            <Blur style={StyleSheet.absoluteFill} tint="light" amount={10} />
          </View>
        )}
      </Modal>
    </ModalContext>
  )
}

const styles = StyleSheet.create({
  frame: {flex: 1, justifyContent: 'center', padding: 20},
  // First in the tree, so that the focus moves into it; drawn above the others.
  content: {
    zIndex: 4,
    width: '100%',
    maxWidth: metrics.screenWidth - 40,
    alignSelf: 'center',
    borderRadius: 10,
    boxShadow: '2px 3px 4px rgba(0, 0, 0, 0.2)',
  },
  backdrop: {...StyleSheet.absoluteFill, zIndex: 1},
})
