/*
 * Lays out a row with a picture, a title and a description, optionally wrapped in a checkbox. The
 * outer component takes the checkbox's props for itself and passes the rest to the content, so the
 * row looks the same with or without a box.
 */
import {ZuntoAsyncCheckbox, type ZuntoAsyncCheckboxProps} from '@/components/fields/ZuntoAsyncCheckbox'
import {Box} from '@/design-system/components/Box'
import {Icon} from '@/design-system/components/Icon'
import {Image, type ImageName, type PictureSource} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'

interface EarnItemProps {
  icon?: PictureSource
  /** A small badge on the picture's corner. */
  topRightCornerIcon?: ImageName
  /**
   * May be missing, for instance while a task's template isn't in the store; the description still
   * shows.
   */
  title?: string
  description: string
  /**
   * Turns the description bold and red.
   */
  overdue?: boolean
  /**
   * Without it the row is disabled, has no arrow and isn't announced as a button.
   */
  onPress?: () => void
  /** Puts a box to tick before the row. */
  checkboxProps?: Omit<ZuntoAsyncCheckboxProps, 'children'>
}

/**
 * The picture's box keeps its 50 by 50 even without an icon, so the texts of neighbouring rows
 * stay aligned.
 */
const ItemContent = ({
  icon,
  topRightCornerIcon,
  title,
  description,
  overdue = false,
  onPress,
}: EarnItemProps) => (
  <TouchableBox
    flexDirection="row"
    alignItems="center"
    py={12}
    disabled={!onPress}
    accessibilityRole={onPress ? 'button' : 'none'}
    onPress={onPress}
  >
    <Box width={50} height={50} mr={15}>
      {icon ? <Icon source={icon} size={50} /> : null}
      {topRightCornerIcon ? (
        <Image source={topRightCornerIcon} width={20} height={20} position="absolute" top={-4} right={-6} />
      ) : null}
    </Box>
    <Box flex={1} justifyContent="center" gap={2}>
      <Text variant="body1">{title}</Text>
      <Text variant={overdue ? 'body2-bold' : 'body2-book'} color={overdue ? 'errorRed' : 'textHighEmphasis'}>
        {description}
      </Text>
    </Box>
    {onPress ? <Image source="right" width={20} height={20} ml={10} /> : null}
  </TouchableBox>
)

/** One row of a card: pressed, it opens more; its box, where it has one, is ticked by itself. */
export const EarnItem = ({checkboxProps, ...content}: EarnItemProps) => (
  <Box width="100%" px={20} borderTopWidth={1} borderColor="shadow">
    {checkboxProps ? (
      <ZuntoAsyncCheckbox {...checkboxProps}>
        <ItemContent {...content} />
      </ZuntoAsyncCheckbox>
    ) : (
      <ItemContent {...content} />
    )}
  </Box>
)
