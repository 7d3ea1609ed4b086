/*
 * Checks on one answer how normalise files nested records in flat maps.
 */
import {normalise} from './normalise'

const card = {name: 'cards', idKey: 'accountId'}
const member = {
  name: 'members',
  idKey: 'memberId',
  nested: {card, friends: {name: 'members', idKey: 'memberId'}},
}

test('nested records become ids, lists of ids keep their order, and null is nothing', () => {
  // Member a is its own friend: the short record is filed first and the outer one merged over it.
  const answer = [
    {memberId: 'a', card: {accountId: 'c1'}, friends: [{memberId: 'b'}, {memberId: 'a'}]},
    {memberId: 'b', card: null},
  ]
  // b's card is there as undefined, which toEqual ignores.
  expect(normalise(answer, member)).toEqual({
    result: ['a', 'b'],
    entities: {
      members: {a: {memberId: 'a', card: 'c1', friends: ['b', 'a']}, b: {memberId: 'b'}},
      cards: {c1: {accountId: 'c1'}},
    },
  })
})
