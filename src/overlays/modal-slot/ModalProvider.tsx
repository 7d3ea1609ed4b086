import {useEffect, useState, useRef, type PropsWithChildren, Fragment} from 'react'
import {Animated, StyleSheet, View, KeyboardAvoidingView, Modal} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {useWindowBack} from '@/platform/backButton/useWindowBack'
import {useNativeDriver} from '@/platform/nativeDriver'
import {FadingBlur} from '../FadingBlur'
import {inert} from '../focus/inert'
import {keepFocusInDialog, recoverFocus, returnFocus} from '../focus/moveFocus'
import {halo} from '../halo'
import {Surroundings} from '../Surroundings'
import {ModalContext} from './ModalContext'
import {useSlot, useWindowTurn} from './useSlot'

/** As long as the window above it takes to fade. */
const FADE_DURATION = 250

/** Lies under the modal's window: inside it nothing would be blurred before the window has faded in. */
const SlotBlur = ({isShown}: {isShown: boolean}) => {
  const [opacity] = useState(() => new Animated.Value(0))
  const [isDrawn, setIsDrawn] = useState(false)
  if (isShown && !isDrawn) setIsDrawn(true)

  useEffect(() => {
    const toValue = isShown ? 1 : 0
    Animated.timing(opacity, {
      toValue,
      duration: FADE_DURATION,
      isInteraction: false,
      useNativeDriver,
    }).start(({finished}) => finished && setIsDrawn(isShown))
  }, [isShown, opacity])

  if (!isDrawn) return null
  return <FadingBlur style={[styles.blur, {opacity}]} tint="light" amount={10} />
}

/** The card in the slot. One that replaces another takes over the focus too; one that fades out is dead. */
const SlotContent = ({isOpen, children}: PropsWithChildren<{isOpen: boolean}>) => {
  const content = useRef<View>(null)
  const maxWidth = useScreenWidth() - 40
  useEffect(() => recoverFocus(content.current), [])
  return (
    <View ref={content} style={[styles.content, {maxWidth}]} {...inert(!isOpen)}>
      {children}
    </View>
  )
}

/** The second tap of whoever taps a button twice lands beside the modal that the first one has opened. */
const SECOND_TAP = 500

/** Only what is as high as the screen notices a phone's bars. */
const CLEAR_OF_BARS = {top: 'maximum', bottom: 'maximum'} as const

/** One modal at a time for the whole application, in a window of its own above everything. */
export const ModalProvider = ({children}: PropsWithChildren) => {
  const {isOpen, modal, component, options, openModal, closeModal} = useSlot()
  const {isStatic, customStyles, ...windowProps} = options
  const closeNow = () => closeModal({overridInteractionManager: true})
  const onRequestClose = useWindowBack(isOpen, closeNow)
  const {turn, isVisible, isGone, onFaded} = useWindowTurn(isOpen)
  useEffect(() => (isGone ? undefined : keepFocusInDialog()), [isGone])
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
            <SafeAreaView edges={CLEAR_OF_BARS} style={styles.frame}>
              {/* First in the tree, so that the focus moves into it; drawn above the others. */}
              <SlotContent key={modal.key} isOpen={isOpen}>
                {component}
              </SlotContent>
              <Surroundings style={styles.backdrop} onPress={isStatic ? undefined : pressBeside} />
            </SafeAreaView>
          </KeyboardAvoidingView>
        )}
      </Modal>
    </ModalContext>
  )
}

const styles = StyleSheet.create({
  blur: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  content: {
    zIndex: 4,
    width: '100%',
    maxHeight: '100%',
    alignSelf: 'center',
    borderRadius: 15,
    boxShadow: `2px 3px 4px rgba(0, 0, 0, 0.2), ${halo}`,
  },
  window: {flex: 1},
  frame: {flex: 1, justifyContent: 'center', padding: 20},
  backdrop: {...StyleSheet.absoluteFill, zIndex: 1},
})
