/*
 * Draws a labelled pill that fills when selected and tells assistive technology the same through
 * its checked state.
 */
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'

/**
 * What the caller passes is spread last, so it can replace the height, the colours or even the
 * label that is read out.
 */
interface ChoiceButtonProps extends Omit<TouchableBoxProps, 'children'> {
  label: string
  isSelected: boolean
}

/** One of several choices; black while it is chosen. */
export const ChoiceButton = ({label, isSelected, accessibilityRole = 'radio', ...box}: ChoiceButtonProps) => (
  <TouchableBox
    accessibilityRole={accessibilityRole}
    accessibilityLabel={label}
    accessibilityState={{checked: isSelected}}
    aria-checked={isSelected}
    height={48}
    borderRadius={24}
    borderWidth={1}
    borderColor="black"
    backgroundColor={isSelected ? 'black' : 'transparent'}
    alignItems="center"
    justifyContent="center"
    {...box}
  >
    <Text variant="body1" color={isSelected ? 'white' : 'black'}>
      {label}
    </Text>
  </TouchableBox>
)
