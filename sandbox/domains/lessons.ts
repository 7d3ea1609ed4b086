import type {World} from '../worlds/World'
import type {Input} from './input'
import {inCareOf, type Member} from './members'
import {refuse} from './Refusal'

export const savedAnswers = (world: World, caller: Member, memberId: string) => {
  const member = inCareOf(world, caller, memberId)
  return world.lessonAnswers
    .filter((answer) => answer.memberId === member.memberId)
    .map(({cmsAnswerId}) => ({cmsAnswerId}))
}

export const saveAnswers = (world: World, {memberId}: Member, {cmsAnswerIds}: Input) => {
  if (!Array.isArray(cmsAnswerIds)) return refuse({message: 'There are no answers.'}, 400)
  for (const cmsAnswerId of cmsAnswerIds)
    world.lessonAnswers.push({memberId, cmsAnswerId: String(cmsAnswerId)})
}
