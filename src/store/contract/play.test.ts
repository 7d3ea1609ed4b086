/*
 * Lays out the calls around a child's trivia answers as a table for checkCalls: the request that
 * each one sends, its body where there is one, and what the store holds afterwards. Both reads
 * start from the two answers that hasSaved puts into the world. The save starts without them and
 * is checked in the store, in the world and in its saving flag.
 */
import {getChildTriviaAnswers, saveChildTriviaAnswers} from '../play/actions'
import {selectIsChildTriviaAnswersSaving} from '../play/selectors'
import {checkCalls} from './checkCalls'
import type {Family} from './family'

const hasSaved = ({world, id}: Family) => {
  const answer = {memberId: id('Noah'), savedAt: world.timestamp()}
  // Replaces the whole list, and the two answers differ only in cmsAnswerId, so a read has exactly
  // saving-1 and saving-2 to bring back.
  world.lessonAnswers = ['saving-1', 'saving-2'].map((cmsAnswerId) => ({...answer, cmsAnswerId}))
}
const answers = ({state, id}: Family) => state().members[id('Noah')]?.cmsAnswerIds

checkCalls({
  getChildTriviaAnswers: {
    prepare: hasSaved,
    run: ({id}) => getChildTriviaAnswers(id('Noah')),
    request: ({id}) => `GET /users/${id('Noah')}/play`,
    stored: (family) => expect(answers(family)).toEqual(['saving-1', 'saving-2']),
    error: 'failure',
  },
  'getChildTriviaAnswers by the child': {
    by: 'Noah',
    prepare: hasSaved,
    run: () => getChildTriviaAnswers(),
    request: 'GET /play',
    stored: (family) => expect(answers(family)).toEqual(['saving-1', 'saving-2']),
    error: 'failure',
  },
  saveChildTriviaAnswers: {
    by: 'Noah',
    run: () => saveChildTriviaAnswers(['needs-1']),
    request: 'POST /play',
    sends: () => ({cmsAnswerIds: ['needs-1']}),
    stored: (family) => {
      expect(answers(family)).toEqual(['needs-1'])
      expect(family.world.lessonAnswers).toContainEqual(
        expect.objectContaining({memberId: family.id('Noah'), cmsAnswerId: 'needs-1'}),
      )
      expect(selectIsChildTriviaAnswersSaving(family.state())).toBe(false)
    },
    error: 'failure',
  },
})
