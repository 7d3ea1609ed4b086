/*
 * Draws a strip with a title in the middle and an optional touchable corner on either side. Title
 * and corners take a string, which gets the standard text style, or an element, which is drawn as
 * it is.
 */
import type {ReactNode} from 'react'
import {Box, type BoxProps} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'

/**
 * What a corner shows is called body, and the rest, such as onPress, goes to the touchable box.
 * These props are spread after the defaults, so a corner can override its own offset or alignment.
 */
type ModalHeaderCorner = Omit<TouchableBoxProps, 'children'> & {body: ReactNode}

type ModalHeaderProps = BoxProps & {
  title?: ReactNode
  leftCorner?: ModalHeaderCorner
  rightCorner?: ModalHeaderCorner
}

const Corner = ({body, ...props}: ModalHeaderCorner) => (
  <TouchableBox
    position="absolute"
    top={0}
    bottom={0}
    justifyContent="center"
    accessibilityRole="button"
    {...props}
  >
    {typeof body === 'string' ? <Text variant="body2-book">{body}</Text> : body}
  </TouchableBox>
)

/** The yellow strip on top of a modal. */
export const ModalHeader = ({title, leftCorner, rightCorner, ...props}: ModalHeaderProps) => (
  <Box
    height={41}
    alignItems="center"
    justifyContent="center"
    backgroundColor="zuntoYellow"
    borderTopLeftRadius={8}
    borderTopRightRadius={8}
    {...props}
  >
    {typeof title === 'string' ? <Text variant="body1-bold">{title}</Text> : title}
    {leftCorner && <Corner left={10} alignItems="flex-start" {...leftCorner} />}
    {rightCorner && <Corner right={10} alignItems="flex-end" {...rightCorner} />}
  </Box>
)
