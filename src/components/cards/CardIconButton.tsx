/*
 * Draws a pressable tile with a picture beside its label, and dims it when disabled. The label is
 * also what a screen reader says.
 */
import {StyleSheet, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native'
import {images} from '@/design-system/assets/images'
import {Image, type ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'

interface CardIconButtonProps {
  label: string
  icon: ImageName
  onPress: () => void
  disabled?: boolean
  /**
   * Goes to the tile and to the picture alike, hence the joined type; a margin given here applies
   * to both.
   */
  style?: StyleProp<ViewStyle & ImageStyle>
}

/** A tile with a picture and its label; a quiet twin of the picture stands for "not now" where there is one. */
export const CardIconButton = ({label, icon, onPress, disabled = false, style}: CardIconButtonProps) => {
  // For "lockCard" this is "lockCardDisabled". The name is looked up among the images before use,
  // so an icon without such a twin keeps its usual picture and just the label fades.
  const quiet = `${icon}Disabled`
  return (
    <TouchableBox
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tile, style]}
    >
      <Image
        source={disabled && quiet in images ? (quiet as ImageName) : icon}
        width={50}
        height={50}
        style={[styles.picture, style]}
      />
      <Text fontFamily="bold" fontSize={12} flexShrink={1} opacity={disabled ? 0.38 : 1}>
        {label}
      </Text>
    </TouchableBox>
  )
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 10,
    borderRadius: 20,
    backgroundColor: 'white',
    shadowOffset: {width: 0, height: 1},
    shadowRadius: 2,
    shadowColor: 'black',
    shadowOpacity: 0.16,
    elevation: 2,
  },
  picture: {margin: 10},
})
