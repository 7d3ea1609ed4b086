/*
 * Keeps the sandbox's issue tracker: it checks a tester's sign-in, turns a posted body into an
 * issue, and finds issues and files again. createIssue reads the nested body piece by piece, where
 * record and named refuse bad input with a 400, and appends the result to world.issues. The
 * lookups read that same list, so an issue lives as long as its world.
 */
import {text, type Input} from '../domains/input'
import {notFound, refuse} from '../domains/Refusal'
import type {World} from '../worlds/World'
import type {SentFile} from './files'

export const TESTER = {username: 'tester@zunto.example', token: 'tester-token'}

export const PROJECTS = [
  {id: '10000', key: 'CARD', name: 'Card printing'},
  {id: '10001', key: 'ZUN', name: '_Zunto'},
  {id: '10002', key: 'WEB', name: 'Website'},
]

export const ISSUE_TYPES = [
  {id: '1', name: 'Task'},
  {id: '2', name: 'Story'},
  {id: '3', name: 'Bug'},
  {id: '4', name: 'Design', scope: {type: 'PROJECT', project: {id: '10002'}}},
  {id: '5', name: 'Copy', scope: {type: 'PROJECT', project: {id: '10002'}}},
]

export interface Issue {
  key: string
  summary: string
  description: string
  project: string
  issueType: string
  labels: string[]
  createdAt: string
  files: SentFile[]
}

/** Accounts are mail addresses, whose capitals don't count; those of the token do. */
export const knowsTester = (authorization = '') => {
  // Without a header there is no colon to split at, so token stays undefined and can't match.
  const [username, token] = Buffer.from(authorization.replace(/^Basic /, ''), 'base64')
    .toString()
    .split(':')
  return username.toLowerCase() === TESTER.username && token === TESTER.token
}

const record = (value: unknown): Input =>
  typeof value === 'object' && value !== null
    ? (value as Input)
    : refuse({message: 'A field is missing.'}, 400)

/**
 * Turns {id: '10001'} into '_Zunto'. An unknown id is refused under the key in what, which tells
 * the caller which field was wrong.
 */
const named = (list: {id: string; name: string}[], value: unknown, what: string) => {
  const id = text(record(value), 'id')
  return list.find((each) => each.id === id)?.name ?? refuse({errors: {[what]: `There is no ${id}.`}}, 400)
}

/** All texts inside a document, each paragraph on a line of its own. */
const textOf = (node: Input): string => {
  if (typeof node.text === 'string') return node.text
  // A node without content gives an empty text. A doc with the paragraphs 'Card' + ' lost' and
  // 'Help' becomes two lines, 'Card lost' and 'Help'.
  const inner = ((node.content ?? []) as Input[]).map(textOf)
  return inner.join(node.type === 'doc' ? '\n' : '')
}

export const createIssue = (world: World, body: Input): Issue => {
  const fields = record(body.fields)
  const summary = text(fields, 'summary')
  if (summary === '') return refuse({errors: {summary: 'You must specify a summary of the issue.'}}, 400)
  // Keys count up from the list's length: after two issues comes ZUN-3. They stay unique only
  // while nothing is taken out of world.issues.
  const issue = {
    key: `ZUN-${world.issues.length + 1}`,
    summary,
    description: textOf(record(fields.description)),
    project: named(PROJECTS, fields.project, 'project'),
    issueType: named(ISSUE_TYPES, fields.issuetype, 'issuetype'),
    labels: (fields.labels ?? []) as string[],
    createdAt: world.timestamp(),
    files: [],
  }
  world.issues.push(issue)
  return issue
}

export const findIssue = (world: World, key: string): Issue =>
  world.issues.find((issue) => issue.key === key) ?? notFound('issue')

export const findFile = (world: World, id: string): SentFile =>
  [...world.issues, ...world.chatMessages].flatMap(({files}) => files).find((file) => file.id === id) ??
  notFound('file')
