/*
 * Draws a card with an optional picture and title above a list of rows, each of which runs its own
 * onPress. The card keeps no state; the caller decides what a choice leads to.
 */
import {PageCard} from '@/components/PageCard'
import {Box} from '@/design-system/components/Box'
import {Divider} from '@/design-system/components/Divider'
import {Svg, type SvgName} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'

interface Option {
  /**
   * Also serves as the React key of its row, so two options in one card need different titles.
   */
  title: string
  onPress: () => void
}

const OptionRow = ({title, onPress}: Option) => (
  <TouchableBox flexDirection="row" alignItems="center" width="100%" py={20} onPress={onPress}>
    <Text variant="body1-book" flex={1} mr={10}>
      {title}
    </Text>
    <Svg source="ChevronRight" />
  </TouchableBox>
)

interface OptionsCardProps {
  svg?: SvgName
  /**
   * Without it the padding shrinks from 30 to 10 and the first row loses its divider: two options
   * get two dividers with a title, one without.
   */
  title?: string
  options: readonly Option[]
}

/** A question whose answer decides how things go on. */
export const OptionsCard = ({svg, title, options}: OptionsCardProps) => (
  <PageCard py={title ? 30 : 10}>
    {svg ? <Svg source={svg} width={100} height={100} alignSelf="center" /> : null}
    {title ? (
      <Text variant="h2" accessibilityRole="header" textAlign="center" my={25}>
        {title}
      </Text>
    ) : null}
    {options.map((option, index) => (
      <Box key={option.title}>
        {title || index > 0 ? <Divider backgroundColor="mediumGrey" /> : null}
        <OptionRow {...option} />
      </Box>
    ))}
  </PageCard>
)
