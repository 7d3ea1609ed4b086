/** Something that went out, and whose end nobody has read yet. */
export interface Doubt<Before> {
  since: number
  /** How things stood before; nothing when that couldn't be found out. */
  before?: Before
  /** Nothing more can come of it: when nothing shows of it later, it has failed. */
  isOver?: boolean
}

/** `key` tells a member's change from all that aren't equal. */
export interface Doubts {
  find: <Before>(key: string) => Promise<Doubt<Before> | undefined>
  /** Without a doubt there is none any more. */
  keep: (key: string, doubt?: Doubt<unknown>) => Promise<void>
  /** An equal one that has gone out since stays. */
  settle: (key: string, doubt: Doubt<unknown>) => Promise<void>
}

export const memory = new Map<string, Doubt<unknown>>()
/** Whoever tries again does so within minutes. Later an old doubt would answer for a new change. */
const LONGEST_DOUBT = 10 * 60_000

/** They end with the application. */
export const doubtsInMemory: Doubts = {
  find: async <Before>(key: string) => {
    const doubt = memory.get(key) as Doubt<Before> | undefined
    return doubt && Date.now() - doubt.since < LONGEST_DOUBT ? doubt : undefined
  },
  keep: async (key, doubt) => {
    if (doubt) memory.set(key, doubt)
    else memory.delete(key)
  },
  settle: async (key, {since}) => {
    if (memory.get(key)?.since === since) memory.delete(key)
  },
}
