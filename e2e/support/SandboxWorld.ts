import type {ServerConfig} from '../../sandbox/domains/config'
import type {Mail} from '../../sandbox/domains/mail'
import type {DescribedIssue} from '../../sandbox/http/control'
import type {WorldName} from '../../sandbox/worlds/named'
import type {WorldRecipe} from '../../sandbox/worlds/recipe'
import type {LoggedRequest, NextAnswer} from '../../sandbox/worlds/traffic'

/** A named world and what this test has different in it. */
export type Recipe = {name?: WorldName} & WorldRecipe

interface Account {
  memberId: string
  firstName: string
  email: string
  password: string
  inviteCode?: string
}

interface Span {
  days?: number
  hours?: number
  minutes?: number
}

/** A test's own world in the sandbox, behind the application's back. */
export class SandboxWorld {
  constructor(
    private readonly address: string,
    readonly key: string,
  ) {}

  private async call<Result>(method: string, path: string, body?: unknown): Promise<Result> {
    const answer = await fetch(`${this.address}/__sandbox/${path}`, {
      method,
      headers: {'content-type': 'application/json', 'x-sandbox-world': this.key},
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    const text = await answer.text()
    if (!answer.ok) throw new Error(`The sandbox refused ${method} ${path}: ${text}`)
    return (text ? JSON.parse(text) : undefined) as Result
  }

  make = (recipe: Recipe) => this.call<void>('POST', 'worlds', {...recipe, key: this.key})
  remove = () => this.call<void>('DELETE', 'world')

  /** Changes flags, limits, server configuration or build settings while the test runs. */
  change = (changes: Pick<WorldRecipe, 'flags' | 'limits' | 'settings'> & {config?: Partial<ServerConfig>}) =>
    this.call<void>('PATCH', 'world', changes)

  account = async (who: string): Promise<Account> => {
    const {accounts} = await this.call<{accounts: Account[]}>('GET', 'world')
    const account = accounts.find(({firstName, email}) => firstName === who || email === who)
    if (!account) throw new Error(`Nobody is called ${who}`)
    return account
  }

  /** The next call of this path gets this answer; status 0 breaks the connection off. */
  nextAnswer = (answer: Omit<NextAnswer, 'times'> & {times?: number}) =>
    this.call<void>('POST', 'next-answers', answer)

  /** What the application has sent, oldest first. */
  requests = async (path?: string, method?: string) => {
    const requests = await this.call<LoggedRequest[]>('GET', 'requests')
    return requests.filter(
      (request) => (!path || request.path === path) && (!method || request.method === method),
    )
  }

  /** Mails that were "sent", oldest first. */
  outbox = () => this.call<Mail[]>('GET', 'outbox')

  /** The last one that was mailed. */
  passcode = async () => (await this.outbox()).findLast(({code}) => code)?.code ?? ''

  /** Issues that testers' reports have made, with their files in Base64. */
  issues = () => this.call<DescribedIssue[]>('GET', 'issues')

  /** Lets something happen outside the application; the sandbox's README lists the events. */
  raise = (event: string, input: object = {}) => this.call<void>('POST', `events/${event}`, input)

  /** A page follows this clock from its next load on. */
  clock = {
    set: (now: string) => this.call<{now: string}>('POST', 'clock', {now}),
    advance: (span: Span) => this.call<{now: string}>('POST', 'clock', span),
  }
}
