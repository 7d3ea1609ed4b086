/*
 * Draws one action as a box with a drawing or picture, a label and, for news, a red dot. Being
 * disabled greys it, but whether it can be pressed also depends on the reason: with one, the box
 * stays pressable so that a toast can tell it.
 */
import {StyleSheet} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Icon} from '@/design-system/components/Icon'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {images} from '@/design-system/assets/images'
import type {ImageName} from '@/design-system/components/Image'
import {fontFaces} from '@/design-system/theme/fonts'
import {theme} from '@/design-system/theme/theme'
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {useToastContext} from '@/overlays/toast/ToastContext'
import type {ChildAction} from './ChildAction'

/**
 * Finds the grey picture by its name: 'lockCard' becomes 'lockCardDisabled' if `images` has that
 * key, and otherwise the ordinary picture stays. The lookup is what justifies the cast.
 */
const quietTwin = (icon: ImageName): ImageName => {
  const quiet = `${icon}Disabled`
  return quiet in images ? (quiet as ImageName) : icon
}

/** One thing to do for a child. A disabled one that has a reason tells it when pressed. */
export const ChildActionButton = ({
  label,
  svg,
  icon,
  onPress,
  disabled = false,
  disabledReason,
  hasUpdate = false,
  isFirstChild = false,
}: ChildAction & {isFirstChild?: boolean}) => {
  const {openToast} = useToastContext()
  // Colours the label and the drawing; a picture is swapped for its twin instead.
  const tint = disabled ? 'childActionDisabled' : 'black'

  // The reason alone decides, whatever `disabled` says, so a caller must leave it empty or absent
  // while the action may run.
  const press = () => {
    if (disabledReason)
      openToast(<InformationMessage textStyle={styles.reason}>{disabledReason}</InformationMessage>)
    else onPress()
  }

  // Disabled with a reason, the box is still announced as disabled but takes the press; disabled
  // without one, it takes none.
  return (
    <TouchableBox
      accessibilityLabel={hasUpdate ? `${label}, needs your attention` : label}
      accessibilityState={{disabled}}
      aria-disabled={disabled}
      disabled={disabled && !disabledReason}
      onPress={press}
      flex={1}
      mb={10}
      ml={isFirstChild ? 0 : 8}
      py={14}
      px={4}
      borderRadius={12}
      alignItems="center"
      backgroundColor="lightGrey"
    >
      {svg ? (
        <Box width={40} height={40} alignItems="center" justifyContent="center">
          <Svg source={svg} tintColor={theme.colors[tint]} width={40} height={40} />
        </Box>
      ) : null}
      {icon && !svg ? <Icon source={disabled ? quietTwin(icon) : icon} size={30} my={5} /> : null}
      <Box>
        <Text variant="body2-bold" color={tint} textAlign="center">
          {label}
        </Text>
        {hasUpdate ? (
          <Box
            position="absolute"
            top={-3}
            right={-5}
            width={5}
            height={5}
            borderRadius={5}
            backgroundColor="errorRed"
          />
        ) : null}
      </Box>
    </TouchableBox>
  )
}

const styles = StyleSheet.create({reason: {fontSize: 12, fontFamily: fontFaces.bold}})
