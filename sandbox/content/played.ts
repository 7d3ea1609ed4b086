import {type Entry, type Link, space} from './space'

const entries = new Map(space.map((entry) => [entry.sys.id, entry]))

const follow = (links: unknown) => (links as Link[]).map(({sys}) => entries.get(sys.id) as Entry)

const choose = ({fields}: Entry, isWrong: boolean) => {
  const right = (fields.correctAnswer as Link).sys.id
  const wrong = (fields.answers as Link[]).map(({sys}) => sys.id).find((id) => id !== right)
  return isWrong && wrong ? wrong : right
}

/** What somebody who gets on well has answered after the first trivias: about one in five is wrong. */
export const answersAfter = (trivias: number): string[] => {
  const [order] = follow([{sys: {id: 'triviaOrder'}}])
  return follow(order.fields.triviaOrder)
    .slice(0, trivias)
    .flatMap(({fields}) => follow(fields.questions))
    .map((question, index) => choose(question, index % 5 === 3))
}
