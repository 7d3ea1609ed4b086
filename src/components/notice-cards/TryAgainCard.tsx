import {useNavigation} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {useRefresh} from '@/core/hooks/useRefresh'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorCard} from '@/overlays/modal-contents/ErrorModal'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'

interface TryAgainCardProps extends Partial<Pick<ErrorModalContent, 'svgSource' | 'imageSource' | 'body'>> {
  reload: () => Promise<unknown>
}

/** Stands where nobody could tell what there is. Whoever looks in later has asked for a new try, too. */
export const TryAgainCard = ({reload, ...content}: TryAgainCardProps) => {
  const navigation = useNavigation()
  const {refreshing, onRefresh} = useRefresh(reload)
  const tryAgain = useEffectEvent(onRefresh)
  useEffect(() => navigation.addListener('focus', () => tryAgain()), [navigation])

  const {uhoh} = defaultErrorContent
  // An answer takes the card away: whatever else ends the waiting is a failure.
  const button = {...uhoh.button, isLoading: refreshing, isFailed: !refreshing, onPress: onRefresh}
  return <ErrorCard {...uhoh} {...content} button={button} />
}
