import {ScrollView} from 'react-native'
import {useDeviceData} from '@/core/device-data/useDeviceData'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {navigate} from '@/navigation/navigation'
import {BioAuthSwitch} from './BioAuthSwitch'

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
