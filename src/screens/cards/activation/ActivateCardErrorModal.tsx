/*
 * Lays out a modal card from its props alone: picture, title, one or more paragraphs, and a column
 * of buttons. It holds no state and closes nothing itself; what a press does is up to the button's
 * own props.
 */
import {Box} from '@/design-system/components/Box'
import {Svg, type SvgName} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton, type ZuntoButtonProps} from '@/design-system/components/ZuntoButton'
import {Modal} from '@/overlays/route-modal-contents/Modal'

interface ActivateCardErrorModalProps {
  svg: SvgName
  title: string
  /**
   * A single string is drawn as a list of one. The texts serve as keys, as the button labels do,
   * so none may repeat.
   */
  body: string | readonly string[]
  buttons: readonly ZuntoButtonProps[]
}

export const ActivateCardErrorModal = ({svg, title, body, buttons}: ActivateCardErrorModalProps) => (
  <Modal.Card alignItems="center">
    <Svg source={svg} mb={30} />
    <Text variant="h2" accessibilityRole="header" textAlign="center">
      {title}
    </Text>
    {[body].flat().map((paragraph) => (
      <Text key={paragraph} variant="body1-book" textAlign="center" mt={15}>
        {paragraph}
      </Text>
    ))}
    <Box width="100%" mt={30} gap={10}>
      {buttons.map((button) => (
        <ZuntoButton key={button.label} {...button} />
      ))}
    </Box>
  </Modal.Card>
)
