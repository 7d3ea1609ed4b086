import {useEffect, useRef, type PropsWithChildren} from 'react'
import {StyleSheet, View} from 'react-native'
import {metrics} from '@/design-system/theme/metrics'
import {recoverFocus} from '../focus/moveFocus'

type SlotContentProps = PropsWithChildren<{
  /** Differs for each modal that is opened. */
  modal: object
}>

/** The card in the slot. One that replaces another takes over the focus too. */
export const SlotContent = ({modal, children}: SlotContentProps) => {
  const content = useRef<View>(null)
  useEffect(() => recoverFocus(content.current), [modal])
  return (
    <View ref={content} style={styles.content}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  content: {
    zIndex: 4,
    width: '100%',
    maxHeight: '100%',
    maxWidth: metrics.screenWidth - 40,
    alignSelf: 'center',
    borderRadius: 10,
    boxShadow: '2px 3px 4px rgba(0, 0, 0, 0.2)',
  },
})
