/*
 * Draws the modal's card, no wider than the screen allows, and makes it inert once the slot is
 * closed. Its content can reach the title ref through a context.
 */
import {useEffect, useRef, type PropsWithChildren} from 'react'
import {StyleSheet, View} from 'react-native'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {DialogTitleContext} from '../dialogTitle'
import {inert} from '../focus/inert'
import {recoverFocus} from '../focus/moveFocus'
import {halo} from '../halo'

/** The card in the slot. One that replaces another takes over the focus too; one that fades out is dead. */
export const SlotContent = ({isOpen, children}: PropsWithChildren<{isOpen: boolean}>) => {
  const content = useRef<View>(null)
  const title = useRef<View>(null)
  // Leaves 20 on either side of the centred card: 335 on a screen 375 wide.
  const maxWidth = useScreenWidth() - 40
  // Runs on mount only, when the refs are already filled, so a replacing card needs a new key to
  // take the focus.
  useEffect(() => recoverFocus(content.current, title.current), [])
  return (
    <View ref={content} style={[styles.content, {maxWidth}]} {...inert(!isOpen)}>
      <DialogTitleContext value={title}>{children}</DialogTitleContext>
    </View>
  )
}

const styles = StyleSheet.create({
  content: {
    zIndex: 4,
    width: '100%',
    maxHeight: '100%',
    alignSelf: 'center',
    borderRadius: 15,
    boxShadow: `2px 3px 4px rgba(0, 0, 0, 0.2), ${halo}`,
  },
})
