/*
 * Lays out a logo, a heading, a body text and, below them, whatever buttons the page hands in as
 * children.
 */
import type {ReactNode} from 'react'
import {ScrollView} from '@/components/containers'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'

/**
 * Children may be left out: the box that holds them, with its margin of 30 above, is then not
 * drawn, so a page without buttons ends at its text.
 */
interface ChildSignUpCardProps {
  heading: string
  body: string
  /** Its buttons. */
  children?: ReactNode
}

/** The first pages of a child's sign-up all look like this. */
export const ChildSignUpCard = ({heading, body, children}: ChildSignUpCardProps) => (
  <ScrollView>
    <Card alignItems="center">
      <Svg source="ZuntoLogoVertical" width="100%" aria-hidden />
      <Text variant="h2" textAlign="center" accessibilityRole="header" mt={30} mb={10}>
        {heading}
      </Text>
      <Text variant="body1-book" textAlign="center">
        {body}
      </Text>
      {children ? (
        <Box width="100%" gap={10} mt={30}>
          {children}
        </Box>
      ) : null}
    </Card>
  </ScrollView>
)
