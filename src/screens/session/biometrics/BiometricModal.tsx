/*
 * Draws a card with an animation, a title, a text and a column of buttons. It keeps no state: the
 * caller decides what is asked and what each button does.
 */
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton, type ZuntoButtonProps} from '@/design-system/components/ZuntoButton'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {Lottie} from '@/overlays/modal-contents/Lottie'
import {Modal} from '@/overlays/route-modal-contents/Modal'
import type {SensorType} from '@/platform/biometrics'

interface BiometricModalProps {
  title: string
  body: string
  /**
   * Labels also serve as keys, so no two buttons of a card may share one.
   */
  buttons: Pick<ZuntoButtonProps, 'theme' | 'label' | 'onPress'>[]
  /**
   * Chooses the animation: "FaceID" gets the face, and each other type falls back to the
   * fingerprint.
   */
  sensorType: SensorType
}

/** The card of everything that is asked or told about biometric sign-in. */
export const BiometricModal = ({title, body, buttons, sensorType}: BiometricModalProps) => (
  <Modal.Card alignItems="center">
    <Lottie
      source={lottieAnimations[sensorType === 'FaceID' ? 'facialrecognition' : 'fingerprint']}
      autoPlay
      loop={false}
    />
    <Text variant="h1" textAlign="center" mb={10} accessibilityRole="header">
      {title}
    </Text>
    <Text variant="body1-book" textAlign="center" mb={30}>
      {body}
    </Text>
    <Box width="100%" gap={10}>
      {buttons.map((button) => (
        <ZuntoButton key={button.label} {...button} />
      ))}
    </Box>
  </Modal.Card>
)
