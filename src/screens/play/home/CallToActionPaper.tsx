/*
 * Stacks a heading, free content, a picture and perhaps a button on a Paper. The picture's PopIn
 * has the skeleton's loading state as its key, so when that changes React mounts a new one and the
 * bounce plays afresh.
 */
import type {ReactNode} from 'react'
import {PopIn} from '../PopIn'
import {Button} from '@/design-system/components/Button'
import type {ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {useIsSkeletonLoading} from '@/design-system/skeleton/SkeletonArea'
import {Paper, PaperPicture} from '../Paper'

interface Props {
  heading: string
  children: ReactNode
  picture: ImageName
  /**
   * Label and handler come as one, so there is no button without either; left out, the card has
   * none.
   */
  action?: {label: string; onPress: () => void}
}

export const CallToActionPaper = ({heading, children, picture, action}: Props) => {
  const isLoading = useIsSkeletonLoading()
  return (
    <Paper>
      <Text variant="hero" fontSize={16} textAlign="center" mb={20} accessibilityRole="header">
        {heading}
      </Text>
      {children}
      {/* Whoever stands there comes in once the call is real. */}
      <PopIn key={`${isLoading}`} style={{width: '100%'}}>
        <PaperPicture source={picture} />
      </PopIn>
      {action ? (
        <Button width="100%" mt={10} onPress={action.onPress}>
          {action.label}
        </Button>
      ) : null}
    </Paper>
  )
}
