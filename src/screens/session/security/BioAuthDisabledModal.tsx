/*
 * Tells the member that biometrics are switched off on the phone and offers the way to its
 * security settings. Whoever opens the dialog hands in `closeModal`, and both buttons use it.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {Modal} from '@/overlays/route-modal-contents/Modal'
import {biometrics} from '@/platform/biometrics'

export const BioAuthDisabledModal = ({closeModal}: {closeModal: () => void}) => {
  // `common` is listed next to `settings` for the sake of the key `common:back`.
  const {t} = useTranslation(['settings', 'common'])
  const goToSettings = () => {
    // Closed first, so the dialog is no longer in the way when the member returns from the
    // settings.
    closeModal()
    void biometrics.openSecuritySettings()
  }
  return (
    <Modal.Card alignItems="center">
      <Svg source="BiometricDisabled" width={120} height={120} mb={20} />
      <Text variant="h2" textAlign="center" mb={10} accessibilityRole="header">
        {t('biometricDisabled.title')}
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        {t('biometricDisabled.body')}
      </Text>
      <ZuntoButton label={t('biometricDisabled.gotoSettings')} onPress={goToSettings} mb={10} />
      <ZuntoButton theme="secondary" label={t('common:back')} onPress={closeModal} />
    </Modal.Card>
  )
}
