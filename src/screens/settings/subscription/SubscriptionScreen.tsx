import {useEffect, useEffectEvent} from 'react'
import {ScrollView} from 'react-native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {navigate} from '@/navigation/navigation'
import {useLoaderWhile} from '@/overlays/loader/useLoaderWhile'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {FreeForLifeSubscriptionCard} from './FreeForLifeSubscriptionCard'
import {FreeTrialSubscriptionCard, PayingUserSubscriptionCard} from './ChargedSubscriptionCards'
import {useSubscription} from './useSubscription'

type Status = ReturnType<typeof useSubscription>

/** The loader while the subscription comes, and a word when it doesn't. */
const useProgress = ({loading, error}: Pick<Status, 'loading' | 'error'>) => {
  const {t} = useTranslation('common')
  const {openModal} = useModalSlot()

  useLoaderWhile(loading)

  const explain = useEffectEvent(() =>
    openModal({
      name: 'Subscription Error Modal',
      component: (
        <ErrorModal
          {...defaultErrorContent.uhoh}
          button={{label: t('back'), onPress: () => navigate('SettingScreen')}}
        />
      ),
    }),
  )
  useEffect(() => {
    if (error) explain()
  }, [error])
}

/** How the member pays for Zunto, if at all. */
export const SubscriptionScreen = () => {
  const {subscriptionData, userIsFreeForLife, userIsPaying, ...progress} = useSubscription()
  useProgress(progress)
  const pricing = subscriptionData[0]?.pricing

  const card = () => {
    if (userIsFreeForLife) return <FreeForLifeSubscriptionCard pricingType={pricing?.pricingType} />
    const Card = userIsPaying ? PayingUserSubscriptionCard : FreeTrialSubscriptionCard
    return <Card pricingType={pricing?.pricingType} price={pricing?.price} />
  }
  return (
    <ScrollView contentContainerStyle={{padding: 20}}>
      {subscriptionData.length > 0 ? card() : null}
    </ScrollView>
  )
}
