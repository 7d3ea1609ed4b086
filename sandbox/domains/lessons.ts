import {space} from '../content/space'
import type {World} from '../worlds/World'
import {text, type Input} from './input'
import {inCareOf, isParent, type Member} from './members'
import {refuse} from './Refusal'

/** What a child chose when it finished a trivia for the first time. */
export interface LessonAnswer {
  memberId: string
  cmsAnswerId: string
  savedAt: string
}

const DIFFICULTIES = ['Too easy', 'Just right', 'Too hard']

const nameOf = (answerId: string) => space.find(({sys}) => sys.id === answerId)?.fields.name ?? answerId

export const savedAnswers = (world: World, caller: Member, memberId: string) => {
  const member = inCareOf(world, caller, memberId)
  return world.lessonAnswers
    .filter((answer) => answer.memberId === member.memberId)
    .map(({cmsAnswerId, savedAt}) => ({
      cmsAnswerId,
      name: nameOf(cmsAnswerId),
      createdAt: savedAt,
      updatedAt: savedAt,
    }))
}

/** Adds to what the child has answered before; the same answer counts once. */
export const saveAnswers = (world: World, child: Member, {cmsAnswerIds}: Input) => {
  if (isParent(child)) return refuse({message: 'Only a child can answer a trivia.'}, 403)
  if (!Array.isArray(cmsAnswerIds) || cmsAnswerIds.length === 0)
    return refuse({message: 'At least one contentfulAnswerId is required'}, 400)
  if (cmsAnswerIds.some((id) => !id || typeof id !== 'string'))
    return refuse({message: 'An answer is named by its id.'}, 400)

  const {memberId} = child
  const savedAt = world.timestamp()
  const known = new Set(savedAnswers(world, child, memberId).map(({cmsAnswerId}) => cmsAnswerId))
  for (const cmsAnswerId of new Set<string>(cmsAnswerIds))
    if (!known.has(cmsAnswerId)) world.lessonAnswers.push({memberId, cmsAnswerId, savedAt})
  return savedAnswers(world, child, memberId)
}

/** How difficult a child found a trivia. Its authors read that, nobody in the family does. */
export const rateTrivia = (input: Input) => {
  text(input, 'cmsTriviaId')
  if (!DIFFICULTIES.includes(text(input, 'feedback')))
    refuse({message: 'This says nothing about how difficult it was.'}, 400)
}
