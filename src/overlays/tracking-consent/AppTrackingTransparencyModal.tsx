/*
 * Shows a card over a blurred, screen-filling background, with a title, two texts, two reasons and
 * a single button. Pressing the button starts the system's permission request, and `onClose` is
 * called once that has settled. The answer itself isn't handed to the caller, who has to check the
 * permission again to learn it.
 */
import {StyleSheet} from 'react-native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {List, ListItem} from '@/design/atoms/List'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {Blur} from '@/platform/blur'
import {permissions} from '@/platform/permissions'
import {Modal} from '../modal-kit/Modal'

/** Explains tracking before the system asks for it; only its button leads on. */
export const AppTrackingTransparencyModal = ({onClose}: {onClose: () => void}) => {
  // Keys of the second namespace are written with its prefix, as in `common:next`.
  const {t} = useTranslation(['appTrackingTransparency', 'common'])
  const askSystem = async () => {
    // A failed request counts as answered: without the catch `onClose` would not be reached and
    // the modal would stay open.
    await permissions.request('appTracking').catch(() => {})
    onClose()
  }
  // A plain function that returns an element, not a component, so it can fill the `items` array
  // directly.
  const reason = (icon: 'HeartEyesSmileyIcon' | 'YellowStarIcon', text: string) => (
    <ListItem style={styles.reason} bullet={<Svg source={icon} width={24} height={24} mr={10} />}>
      <Text variant="body1-book">{text}</Text>
    </ListItem>
  )
  return (
    <Modal.Base>
      <Blur tint="dark" amount={40} style={StyleSheet.absoluteFill} />
      <Box flex={1} p={20} justifyContent="center">
        <Card p={30} alignItems="center">
          <Svg source="ZuntoLogoHorizontal" mb={30} />
          <Text variant="h2" textAlign="center" mb={20} style={styles.title}>
            {t('title')}
          </Text>
          <Text variant="body1-book" mb={20}>
            {t('body1')}
          </Text>
          <List
            name="attReasons"
            items={[
              reason('HeartEyesSmileyIcon', t('reasonsList1')),
              reason('YellowStarIcon', t('reasonsList2')),
            ]}
          />
          <Text variant="body1-book" mb={30}>
            {t('body2')}
          </Text>
          <ZuntoButton label={t('common:next')} onPress={askSystem} />
        </Card>
      </Box>
    </Modal.Base>
  )
}

const styles = StyleSheet.create({title: {textTransform: 'uppercase'}, reason: {marginBottom: 20}})
