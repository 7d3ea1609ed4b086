import {useState} from 'react'
import {StepFlow} from '@/components/form-flow/StepFlow'
import {useScreenParams} from '@/routing/screen'
import {useAppSelector} from '@/store/hooks'
import {selectDateMissingIsSet, selectPhysicalCardIsLocked} from '@/store/physicalCards/selectors'
import {newCardSteps} from './newCardSteps'
import type {RequestNewCardPath} from './types'

/** Until a path is chosen, nobody knows how long it is. */
const LONGEST = {steps: newCardSteps(), total: 5}

/** Replaces one of a child's cards. */
export const RequestNewCard = () => {
  const {childMemberId: memberId} = useScreenParams('RequestNewCard')
  const isLocked = useAppSelector((state) => selectPhysicalCardIsLocked(state, memberId))
  const isDateSet = useAppSelector((state) => selectDateMissingIsSet(state, memberId))
  // A step that is done on the way changes what is known, but not the way.
  const [{steps, total}, setWay] = useState(LONGEST)
  const choosePath = (path: RequestNewCardPath) => {
    const chosen = newCardSteps(path, {isLocked, isDateSet})
    setWay({steps: chosen, total: chosen.length})
  }
  return (
    <StepFlow title="Request a New Card" steps={steps} totalSteps={total} shared={{memberId, choosePath}} />
  )
}
