import type {ReactNode} from 'react'
import {Trans} from 'react-i18next'
import {PageCard} from '@/components/PageCard'
import {PhoneNumber} from '@/components/PhoneNumber'
import {Box} from '@/design-system/components/Box'
import {Svg, type SvgName} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'

const SPANS = {
  bold: <Text variant="body1-bold" />,
  hyperlink: <PhoneNumber variant="body1-bold" />,
}

interface StepCardProps {
  svg: SvgName
  title: string
  paragraphs?: readonly string[]
  /** What can be done here. */
  children?: ReactNode
}

/** One step of something that is done with a card: a drawing, what it is about, and the way on. */
export const StepCard = ({svg, title, paragraphs = [], children}: StepCardProps) => (
  <PageCard alignItems="center">
    <Svg source={svg} width={100} height={100} />
    <Text variant="h2" accessibilityRole="header" textAlign="center" mt={25}>
      {title}
    </Text>
    {paragraphs.map((paragraph) => (
      <Text key={paragraph} variant="body1-book" textAlign="center" mt={15}>
        <Trans defaults={paragraph} components={SPANS} />
      </Text>
    ))}
    <Box width="100%" mt={30} gap={10}>
      {children}
    </Box>
  </PageCard>
)
