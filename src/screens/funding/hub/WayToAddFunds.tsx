/*
 * Lays out one way of adding money as a card with a picture, heading, explanation and Continue
 * button. It keeps no state: the caller supplies the wording and decides in onContinue where the
 * button leads.
 */
import type {ReactNode} from 'react'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Box} from '@/design-system/components/Box'
import {Image, type ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'

interface WayToAddFundsProps {
  picture: ImageName
  title: ReactNode
  /** What a screen reader calls the way on. */
  name: string
  onContinue: () => void
  /**
   * Rendered inside a Text, so pass strings or inline text elements rather than layout boxes.
   */
  children: ReactNode
}

export const WayToAddFunds = ({picture, title, name, onContinue, children}: WayToAddFundsProps) => (
  <ZuntoCard p={30} alignItems="center">
    <Image source={picture} width={100} height={100} />
    <Box mt={30} minHeight={40}>
      <Text variant="h2" accessibilityRole="header" textAlign="center">
        {title}
      </Text>
    </Box>
    <Text variant="body1-book" color="textHighEmphasis87" textAlign="center" mb={30}>
      {children}
    </Text>
    <ZuntoButton label="Continue" accessibilityHint={name} onPress={onContinue} />
  </ZuntoCard>
)
