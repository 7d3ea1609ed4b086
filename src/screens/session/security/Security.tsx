/*
 * Shows the member's security settings: the switch for biometric sign-in and a row that leads to
 * changing the password. The switch takes its position from storage, and a press enrols, disenrols
 * or, without a usable sensor, opens a dialog that points to the phone's settings. Device data,
 * storage and the store's request state all reach it through hooks, so the screen itself passes
 * nothing down.
 */
import {ScrollView} from 'react-native'
import {useDeviceData} from '@/core/device-data/useDeviceData'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {Switch} from '@/design-system/components/Switch'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {Modal} from '@/overlays/route-modal-contents/Modal'
import {useModal} from '@/overlays/route-modal/useModal'
import {biometrics} from '@/platform/biometrics'
import {useAppSelector} from '@/store/hooks'
import {
  selectCreateBiometricKeyHasErrors,
  selectCreateBiometricKeyIsLoading,
} from '@/store/members/requestSelectors'
import {useStorage} from '@/store/storage/useStorage'
import {useBiometricRegister} from '../biometrics/useBiometricRegister'

/**
 * The dialog can't close itself: `closeModal` comes from the `useModal` call of the switch that
 * opened it.
 */
const BioAuthDisabledModal = ({closeModal}: {closeModal: () => void}) => {
  const {t} = useTranslation(['settings', 'common'])
  const goToSettings = () => {
    // Closing comes before leaving the app, or the dialog would still be there on the way back.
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

/** The switch of biometric sign-in, ready to be placed. */
const BioAuthSwitch = () => {
  const {t} = useTranslation('settings')
  const {isSensorAvailable} = useDeviceData().biometricSensor
  const {storage} = useStorage()
  // This state covers the hook's own work on the device; the two selectors below add the request
  // that registers the key.
  const {handleBiometricEnroll, handleBiometricDisenroll, isLoading, hasError} = useBiometricRegister()
  const isRegistering = useAppSelector(selectCreateBiometricKeyIsLoading)
  const isRefused = useAppSelector(selectCreateBiometricKeyHasErrors)
  const {openModal, closeModal} = useModal({name: 'BioAuthDisabledModal'})

  // The argument is handled as the position before the press, so a switch that is off arrives as
  // false and goes on to enrol.
  const change = (isOn: boolean) => {
    // Checked before the direction, so without a sensor nothing is enrolled or removed.
    if (!isSensorAvailable) openModal({component: <BioAuthDisabledModal closeModal={closeModal} />})
    else if (isOn) handleBiometricDisenroll()
    else void handleBiometricEnroll()
  }

  // `!!` makes a missing option read as off. A failure on either side, the hook's or the
  // request's, marks the switch as failed.
  return (
    <Switch
      accessibilityLabel={t('security.bioAuth')}
      value={!!storage.userBiometricOption}
      isLoading={isLoading || isRegistering}
      isFailed={hasError || isRefused}
      onValueChange={change}
    />
  )
}

/**
 * A row of the list. Its child has to be a string because it is also the accessibility label; the
 * spread comes later, so a label among the props would win.
 */
const Button = ({children, ...press}: TouchableBoxProps & {children: string}) => (
  <TouchableBox card accessibilityLabel={children} {...press}>
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <Text variant="body1">{children}</Text>
      <Svg source="ChevronRight" width={24} height={24} />
    </Box>
  </TouchableBox>
)

/** How this device signs in, and the way to a new password. */
export const Security = () => {
  const {t} = useTranslation('settings')
  // Put into the label's translation, so the row can name the kind of sensor this phone has.
  const {humanReadableSensorType} = useDeviceData().biometricSensor
  return (
    <ScrollView contentContainerStyle={{padding: 20, gap: 10}}>
      <Card flexDirection="row" alignItems="center" justifyContent="space-between" gap={10}>
        <Text variant="body1" flexShrink={1}>
          {t('security.enableBioauth', {humanReadableSensorType})}
        </Text>
        <BioAuthSwitch />
      </Card>
      <Button onPress={() => navigate('ChangePassword')}>{t('security.changePassword')}</Button>
    </ScrollView>
  )
}
