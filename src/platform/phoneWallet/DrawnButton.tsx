/*
 * Draws a plain button with a fixed label in place of the wallet's own, taking the same props so
 * that either can be rendered.
 */
import {Pressable, StyleSheet, Text} from 'react-native'
import type {PaymentAddPassButtonProps} from './types'

/** Stands where the wallet can't draw its own button. */
export const DrawnButton = ({onPress, style}: PaymentAddPassButtonProps) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={[styles.button, style]}>
    <Text allowFontScaling={false} style={styles.label}>
      Add to Apple Wallet
    </Text>
  </Pressable>
)

/**
 * The box has no width or height here: its label sizes it unless the caller's `style`, which is
 * applied last, does.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: 'rgb(27, 28, 28)',
  },
  label: {color: 'white', fontFamily: 'Nunito-Bold', fontSize: 13, textAlign: 'center'},
})
