import {Pressable, StyleSheet, View} from 'react-native'
import {Box, type BoxProps} from '@/design-system/components/Box'
import {Blur} from '@/platform/blur'

interface ModalCardProps extends BoxProps {
  /** What the card is about, for those who hear it. */
  accessibilityLabel: string
  dismissable?: boolean
  onClose?: () => void
}

/** A card over a dark blur; a tap beside it closes it, if it may be closed. */
export const ModalCard = ({
  accessibilityLabel,
  dismissable = true,
  onClose,
  children,
  ...card
}: ModalCardProps) => (
  <View
    style={StyleSheet.absoluteFill}
    accessibilityViewIsModal
    role="dialog"
    aria-label={accessibilityLabel}
  >
    <Blur tint="dark" amount={10} style={StyleSheet.absoluteFill} />
    {dismissable && onClose ? (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
    ) : null}
    <Box width="100%" flex={1} p={20} justifyContent="center" pointerEvents="box-none">
      <Box backgroundColor="white" borderRadius={15} p={30} {...card}>
        {children}
      </Box>
    </Box>
  </View>
)
