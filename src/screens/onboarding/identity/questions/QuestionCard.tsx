import type {ReactNode} from 'react'
import type {ImageName} from '@/design-system/components/Image'
import {Box} from '@/design-system/components/Box'
import {Container, Icon, Paragraph, Title, Wrapper} from '../document/layout'

interface QuestionCardProps {
  image: ImageName
  title: string
  description: string
  children?: ReactNode
}

/** A card that asks about the parent: its picture, what it is about, and the fields. */
export const QuestionCard = ({image, title, description, children}: QuestionCardProps) => (
  <Wrapper>
    <Container>
      <Icon source={image} />
      <Title>{title}</Title>
      <Paragraph mb={20}>{description}</Paragraph>
      <Box gap={20}>{children}</Box>
    </Container>
  </Wrapper>
)
