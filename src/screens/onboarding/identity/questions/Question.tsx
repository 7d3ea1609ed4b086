import type {ReactNode} from 'react'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Image, type ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'

interface QuestionProps {
  image: ImageName
  title: string
  description: string
  children?: ReactNode
}

/** A card that asks about the parent: its picture, what it is about, and the fields. */
export const Question = ({image, title, description, children}: QuestionProps) => (
  <ZuntoCard m={20} p={30} gap={20}>
    <Image source={image} width={100} height={100} alignSelf="center" />
    <Text variant="h2" textAlign="center" accessibilityRole="header">
      {title}
    </Text>
    <Text variant="body1-book" textAlign="center">
      {description}
    </Text>
    {children}
  </ZuntoCard>
)
