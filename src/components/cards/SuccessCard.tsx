import type {ReactElement, ReactNode} from 'react'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Image, type ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton, type ZuntoButtonProps} from '@/design-system/components/ZuntoButton'

interface SuccessCardProps {
  iconSource?: ImageName
  title?: string | ReactElement
  paragraph?: string | ReactElement
  buttonProps: ZuntoButtonProps | readonly ZuntoButtonProps[]
  /** Stands in place of everything else. */
  children?: ReactNode
}

/** How a task ends well: a picture, what was done, and where to go from here. */
export const SuccessCard = ({iconSource, title, paragraph, buttonProps, children}: SuccessCardProps) => {
  const buttons = Array.isArray(buttonProps) ? buttonProps : [buttonProps as ZuntoButtonProps]
  return (
    <Card alignItems="center" justifyContent="center" m={10}>
      {children ?? (
        <>
          {iconSource ? <Image source={iconSource} width={100} height={100} /> : null}
          {/* Side by side, so that a screen reader that is led to the title reads the paragraph with it. */}
          <Box my={30} maxWidth="100%">
            {typeof title === 'string' ? (
              <Text variant="h2" accessibilityRole="header" textAlign="center" mb={25}>
                {title}
              </Text>
            ) : (
              title
            )}
            {typeof paragraph === 'string' ? (
              <Text variant="body1-book" textAlign="center" opacity={0.87}>
                {paragraph}
              </Text>
            ) : (
              paragraph
            )}
          </Box>
          <Box width="100%" gap={10}>
            {buttons.map((button, index) => (
              <ZuntoButton key={index} {...button} />
            ))}
          </Box>
        </>
      )}
    </Card>
  )
}
