/*
 * Shows an explanation of tracking on iOS before the system's own question. `useAttModal` checks
 * the permission once on mount and opens the modal only if it can still be requested. The modal's
 * single button then asks the system and closes the modal, whatever the answer is.
 */
import {useEffect, useEffectEvent} from 'react'
import {Platform} from 'react-native'
import {useTranslation} from '@/core/hooks/useTranslation'
import type {SvgName} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {List, ListItem} from '@/onboarding-kit/atoms/List'
import {SvgBox} from '@/onboarding-kit/atoms/SvgBox'
import {Button} from '@/onboarding-kit/molecules/Button'
import {ModalCard} from '@/onboarding-kit/molecules/ModalCard'
import {permissions} from '@/platform/permissions'
import {useModal} from '@/overlays/route-modal/useModal'

/**
 * A plain function that returns one list entry, not a component, so it can be called right inside
 * the `items` array.
 */
const reason = (icon: SvgName, text: string) => (
  <ListItem bullet={<SvgBox source={icon} width={47} height={47} mr={10} />}>
    <Text variant="body1-book">{text}</Text>
  </ListItem>
)

/** Explains tracking before the system asks for it; only its button leads on. */
const AppTrackingTransparencyModal = ({onClose}: {onClose: () => void}) => {
  // Keys without a prefix belong to the first namespace; the button's label names `common` itself.
  const {t} = useTranslation(['appTrackingTransparency', 'common'])
  const askSystem = async () => {
    // A failed request is swallowed so that `onClose` is still reached. The card cannot be
    // dismissed, so otherwise nobody would get past it.
    await permissions.request('appTracking').catch(() => {})
    onClose()
  }
  return (
    <ModalCard accessibilityLabel={t('title')} dismissable={false}>
      <SvgBox source="ZuntoLogoHorizontal" alignSelf="center" mb={30} />
      <Text variant="h2" textAlign="center" textTransform="uppercase" mb={20} accessibilityRole="header">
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
      <Button onPress={askSystem}>{t('common:next')}</Button>
    </ModalCard>
  )
}

/** On an iPhone that was never asked for tracking, explains it once the screen is there. */
export const useAttModal = () => {
  const {openModal, closeModal} = useModal({name: 'App Tracking Transparency'})
  const explain = useEffectEvent(async () => {
    // A check that fails reads as undefined, which is treated like a permission already decided:
    // no modal opens.
    const status = await permissions.check('appTracking').catch(() => undefined)
    if (status === 'requestable') {
      openModal({component: <AppTrackingTransparencyModal onClose={closeModal} />})
    }
  })
  // Runs once per mount, so a re-render does not check again. `explain` is an effect event and
  // needs no place among the dependencies.
  useEffect(() => {
    if (Platform.OS === 'ios') explain()
  }, [])
}
