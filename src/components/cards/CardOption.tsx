/*
 * Draws a half-width tile with a drawing above its title. Remaining props are spread after the
 * defaults, so a caller can replace any of those, the spoken label included.
 */
import {Box} from '@/design-system/components/Box'
import {Svg, type SvgName} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'

interface CardOptionProps extends Omit<TouchableBoxProps, 'children'> {
  /**
   * Not changed by "disabled", which greys the title; the caller picks a drawing to suit, such as
   * "SendMoneyDisabled".
   */
  svg: SvgName
  title: string
  tintColor?: string
}

/** A tile for one thing to do; two stand in a row. */
export const CardOption = ({svg, title, tintColor, ...tile}: CardOptionProps) => (
  <Box width="50%">
    <TouchableBox
      accessibilityRole="button"
      accessibilityLabel={title}
      backgroundColor="white"
      borderRadius={15}
      shadow="medium"
      m={10}
      py={10}
      px={15}
      minHeight={130}
      alignItems="center"
      justifyContent="center"
      {...tile}
    >
      <Svg source={svg} width={50} height={50} tintColor={tintColor} />
      <Text variant="body2" textAlign="center" mt={5} color={tile.disabled ? 'textGrey' : undefined}>
        {title}
      </Text>
    </TouchableBox>
  </Box>
)
