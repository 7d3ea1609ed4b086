/**
 * Picks and shapes a person's name for use in sentences, with no error for a missing person.
 */
type Named = {nickName?: string | null; firstName?: string | null}

/**
 * A nickname of spaces alone trims to nothing and gives way to the first name, then to an empty
 * text.
 */
export const nickNameOrFirstName = (person?: Named | null) =>
  person?.nickName?.trim() || person?.firstName || ''

/**
 * "James" becomes "James'" and "Ann" becomes "Ann's"; a capital S at the end counts too.
 */
export const toPossessiveNoun = (name: string) => (/s$/i.test(name) ? `${name}'` : `${name}'s`)
