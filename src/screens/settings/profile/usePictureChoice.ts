import {useState} from 'react'
import {defaultPictureOf, storedPicture} from '@/components/family/memberPictures'
import type {Member} from '@/store/members/types'

/** A local picture; null: none; undefined: the member's own. */
type Choice = string | null | undefined

/** The picture that shows: what was chosen here, until the screen is opened again. */
export const usePictureChoice = (member: Member | undefined, hasError: boolean) => {
  const [choice, choose] = useState<Choice>()
  const [hadError, setHadError] = useState(false)
  if (hasError !== hadError) {
    setHadError(hasError)
    if (hasError) choose(null)
  }

  const stored =
    choice === undefined && member?.profileImgKey ? storedPicture(member.profileImgKey) : undefined
  const own = choice ? {uri: choice} : stored
  return {source: own ?? defaultPictureOf(member), isOwn: own !== undefined, choose}
}
