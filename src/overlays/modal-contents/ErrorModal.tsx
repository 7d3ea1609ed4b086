import {PaddingView} from '@/design-system/components/PaddingView'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useModalSlot} from '../modal-slot/ModalContext'
import {DialogCard} from './DialogCard'
import {DialogPicture} from './DialogPicture'
import type {ErrorModalContent, ModalButton} from './types'

interface ErrorCardProps extends ErrorModalContent {
  press?: (button: ModalButton) => void
}

/** What went wrong and what can be done, also where a page has nothing else to show. */
export const ErrorCard = ({
  svgSource,
  title,
  body,
  button,
  secondaryButton,
  press = ({onPress}) => onPress?.(),
  ...picture
}: ErrorCardProps) => (
  <DialogCard>
    <DialogPicture {...picture} otherwise={svgSource && <Svg source={svgSource} mb={30} />} />
    <Text variant="h2" accessibilityRole="header" textAlign="center" mb={10}>
      {title}
    </Text>
    <Text variant="body1-book" textAlign="center" mb={30}>
      {body}
    </Text>
    <ZuntoButton theme="primary" {...button} onPress={() => press(button)} />
    {secondaryButton && (
      <>
        <PaddingView factor={1} />
        <ZuntoButton theme="secondary" {...secondaryButton} onPress={() => press(secondaryButton)} />
      </>
    )}
  </DialogCard>
)

/** Closes first and then acts, so that the action may open the next modal. */
export const ErrorModal = (content: ErrorModalContent) => {
  const {closeModal} = useModalSlot()
  const press = ({onPress}: ModalButton) => {
    closeModal()
    onPress?.()
  }
  return <ErrorCard {...content} press={press} />
}
