import type {ReactNode} from 'react'
import {CopyButton} from '@/components/CopyButton'
import {PageCard} from '@/components/PageCard'
import type {Amount} from '@/core/format/money'
import {Box} from '@/design-system/components/Box'
import {Image, type ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton, type ZuntoButtonProps} from '@/design-system/components/ZuntoButton'
import {Bold} from '@/design-system/theme/typography'
import {Body, Sum} from './texts'

export const MoneyPageTitle = ({children}: {children: ReactNode}) => (
  <Text variant="h2" textAlign="center" mb={30} accessibilityRole="header">
    {children}
  </Text>
)

interface RowProps {
  picture: ImageName
  label: ReactNode
  value?: string
  /** Stands at the row's end. */
  children?: ReactNode
}

export const Row = ({picture, label, value, children}: RowProps) => (
  <Box flexDirection="row" alignItems="center" mb={30}>
    <Image source={picture} width={50} height={50} mr={15} />
    <Box flex={1}>
      <Text variant="body1-book">{label}</Text>
      <Text variant="body0-bold">{value}</Text>
    </Box>
    {children}
  </Box>
)

/** What the parent types to accept the e-Transfer. */
export const SecurityAnswer = ({answer}: {answer: string}) => (
  <Row picture="lockIcon" label="Security Answer" value={answer}>
    <CopyButton value={answer} message="Copied" accessibilityLabel="Copy Security Answer" />
  </Row>
)

interface MoneySentCardProps {
  amount: Amount
  receiver?: string
  button: Pick<ZuntoButtonProps, 'label' | 'onPress'>
  /** What else is to be known. */
  children?: ReactNode
}

/** The last page of a flow that has sent money. */
export const MoneySentCard = ({amount, receiver, button, children}: MoneySentCardProps) => (
  <PageCard>
    <Image source="flagLarge" width={100} height={100} alignSelf="center" mb={30} />
    <MoneyPageTitle>Money Sent</MoneyPageTitle>
    <Body>
      You've sent
      <Sum of={amount} />
      to<Bold> {receiver}.</Bold>
    </Body>
    {children}
    <ZuntoButton mt={30} {...button} />
  </PageCard>
)
