import {useEffect, useEffectEvent, type ReactNode} from 'react'
import {Modal, StyleSheet, useWindowDimensions, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {phone} from '@/design-system/theme/phone'
import {halo} from '@/overlays/halo'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {Surroundings} from '@/overlays/Surroundings'
import {WindowArea} from '@/platform/safeArea'
import {useWindowBack} from '@/platform/backButton/useWindowBack'
import {useOpenWindow} from '@/platform/windows'

const TOP = 60

interface SlideUpModalProps {
  modalOpen: boolean
  /** What a screen reader calls it. */
  label?: string
  onRequestClose: () => void
  children: ReactNode
}

/** A sheet that slides up and leaves a strip of the screen free; a press there closes it. */
export const SlideUpModal = ({modalOpen, label, onRequestClose, children}: SlideUpModalProps) => {
  useOpenWindow(modalOpen)
  // An iPhone shows one window at a time: a message, such as that the list can't be had, would wait behind the sheet.
  const {isModalOpen} = useModalSlot()
  const makeWay = useEffectEvent(() => {
    if (modalOpen) onRequestClose()
  })
  useEffect(() => {
    if (isModalOpen) makeWay()
  }, [isModalOpen])

  const size = {height: useWindowDimensions().height - TOP, maxWidth: useScreenWidth()}
  return (
    <Modal
      visible={modalOpen}
      transparent
      animationType="slide"
      accessibilityLabel={label}
      onRequestClose={useWindowBack(modalOpen, onRequestClose)}
    >
      {/* The sheet is first in the tree, so that the focus moves into it. */}
      <WindowArea room={phone.room}>
        <View style={styles.upwards}>
          <SafeAreaView edges={['bottom']} style={[styles.sheet, size]}>
            {children}
          </SafeAreaView>
          <Surroundings onPress={onRequestClose} style={styles.strip} />
        </View>
      </WindowArea>
    </Modal>
  )
}

const styles = StyleSheet.create({
  upwards: {flex: 1, flexDirection: 'column-reverse'},
  strip: {height: TOP},
  sheet: {
    width: '100%',
    alignSelf: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    boxShadow: halo,
  },
})
