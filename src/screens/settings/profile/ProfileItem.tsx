/*
 * Draws a labelled row that is either plain text or a button with a chevron, as touchable decides.
 * An onPress without touchable does nothing, since the row is then disabled. The remaining props
 * are spread last, so a caller can override the row's own layout, such as its top border.
 */
import type {ReactNode} from 'react'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'

interface ProfileItemProps extends Omit<TouchableBoxProps, 'children'> {
  name: string
  /**
   * Null, undefined and an empty string draw no value, only the name.
   */
  value?: string | null
  /** It leads to where the value is changed. */
  touchable?: boolean
  children?: ReactNode
}

/** One line of what is known about a member. */
export const ProfileItem = ({
  name,
  value,
  touchable = false,
  onPress,
  children,
  ...row
}: ProfileItemProps) => (
  <TouchableBox
    accessibilityRole={touchable ? 'button' : 'text'}
    disabled={!touchable}
    onPress={onPress}
    flexDirection="row"
    alignItems="center"
    py={15}
    borderTopWidth={1}
    borderColor="black20"
    {...row}
  >
    <Box flex={1}>
      <Text variant="body1" opacity={0.6}>
        {name}
      </Text>
      {value ? <Text variant="body1-bold">{value}</Text> : null}
      {children}
    </Box>
    {touchable ? <Svg source="ChevronRight" width={24} height={24} /> : null}
  </TouchableBox>
)
