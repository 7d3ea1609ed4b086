/*
 * Holds the shared look of the document pages: a padded page, a card, centred texts and ready-made
 * pictures. A page nests them as Wrapper, Container and then its content. Each wrapper spreads the
 * caller's props after its own defaults, so a page can change a margin or size without a new
 * component.
 */
import {Box, type BoxProps} from '@/design-system/components/Box'
import {Card, type CardProps} from '@/design-system/components/Card'
import {Image, type ImageName, type ImageProps} from '@/design-system/components/Image'
import {Text, type TextProps} from '@/design-system/components/Text'

/** The page, and on it one card: a picture, what it is about, and what there is to do. */
export const Wrapper = (props: BoxProps) => <Box flexGrow={1} p={20} {...props} />
export const Container = (props: CardProps) => <Card {...props} />

/**
 * Announced as a header to screen readers, unless the caller passes another accessibilityRole.
 */
export const Title = (props: TextProps) => (
  <Text variant="h2" textAlign="center" accessibilityRole="header" mb={20} {...props} />
)
export const Paragraph = (props: TextProps) => <Text variant="body1-book" textAlign="center" {...props} />
/**
 * The role only tells assistive technology that this is a link; what a press does must come with
 * the props.
 */
export const DisclaimerLink = (props: TextProps) => (
  <Text variant="body1-book" role="link" textDecoration="underline" fontSize={10} {...props} />
)
export const Center = (props: BoxProps) => <Box alignItems="center" {...props} />

export const Icon = (props: ImageProps) => <Image alignSelf="center" mb={30} {...props} />
/**
 * Gives a component without props, so its size and margin are those of Icon. A page that needs
 * others uses Icon with a source.
 */
const iconOf = (source: ImageName) => () => <Icon source={source} />

export const IDIcon = iconOf('electronicIDVerification')
export const IdVerifiedIcon = iconOf('idVerified')
export const EmploymentIcon = iconOf('employment')
export const TaxationIcon = iconOf('taxation')
export const DLFrontIcon = iconOf('dlFront')
export const DLBackIcon = iconOf('dlBack')
export const SelfieIcon = iconOf('selfieIcon')
