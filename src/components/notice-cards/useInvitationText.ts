import {formatAges} from '@/core/format/ages'
import {getAgeRestrictionConfig} from '@/store/appConfig/selectors'
import {useAppSelector} from '@/store/hooks'

/** Asks a parent to bring a child in, and names the way to do so. */
export const useInvitationText = (way: string) => {
  const {MIN_AGE, MAX_AGE} = useAppSelector(getAgeRestrictionConfig)
  const ages = formatAges(MIN_AGE, MAX_AGE)
  return `${way} to join Zunto.${ages && ` Available to children ${ages}.`}`
}
