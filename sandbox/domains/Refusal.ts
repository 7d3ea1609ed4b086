/** A rule says no. The status is the answer's; the body is what the application reads. */
export class Refusal extends Error {
  constructor(
    readonly body: unknown,
    readonly status: number,
  ) {
    super(JSON.stringify(body))
  }
}

export const refuse = (body: unknown, status = 422): never => {
  throw new Refusal(body, status)
}

export const notFound = (what: string): never => refuse({message: `There is no such ${what}.`}, 404)
