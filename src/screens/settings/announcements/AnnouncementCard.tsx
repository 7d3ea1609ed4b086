import {moment} from '@/core/format/dates'
import {useFeatureFlag, useFeatureFlagValue} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {currentUserState} from '@/store/members/selectors'
import {useStorage} from '@/store/storage/useStorage'
import {FreeZuntoForLifeCard} from './FreeZuntoForLifeCard'
import {PrintCardIsHereCard} from './PrintCardIsHereCard'

const isBefore = (createdAt: string | undefined, launchDate: unknown) => {
  const launch = moment(typeof launchDate === 'string' ? launchDate : undefined, moment.ISO_8601)
  return typeof launchDate === 'string' && launch.isValid() && launch.isAfter(moment(createdAt))
}

/** At most one piece of news: that physical cards are here, or else the offer. */
export const AnnouncementCard = () => {
  const launchDate = useFeatureFlagValue('PHYSICAL_CARD_LAUNCH_DATE')
  const hasPhysicalCards = useFeatureFlag('PHYSICAL_CARD_FEATURE')
  const createdAt = useAppSelector((state) => currentUserState(state)?.createdAt)
  const {storage} = useStorage()
  const isNews = hasPhysicalCards && storage.showPrintCardIsHereCard && isBefore(createdAt, launchDate)
  return isNews ? <PrintCardIsHereCard /> : <FreeZuntoForLifeCard />
}
