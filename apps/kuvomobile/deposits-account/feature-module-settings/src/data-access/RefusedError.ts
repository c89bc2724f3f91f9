import { isOutcomeUnknown } from '@kuvo/data-access-graphql'

interface Verdict {
  accepted?: boolean
  success?: boolean
  title?: string | null
  message?: string | null
}

/** The server has understood what was asked for, and says no. Nothing has changed. */
export class RefusedError extends Error {
  override name = 'RefusedError'
  /** The server's own, for the person. */
  readonly words: string

  constructor({ title, message }: Verdict) {
    super('The server refused the change')
    this.words = [title, message].filter(Boolean).join('. ').replace('..', '.')
  }
}

/** The answer, unless it is a no. */
export function unlessRefused<Answer extends Verdict>(answer: Answer) {
  if (answer.accepted === false || answer.success === false) throw new RefusedError(answer)
  return answer
}

/** What to tell whoever was refused: what the server says, else our own words. */
export const wordsOf = (error: unknown, own: string) => (error instanceof RefusedError && error.words) || own

/** Nobody knows whether it has happened: the answer was lost. */
export const isUnknown = (error: unknown) => !(error instanceof RefusedError) && isOutcomeUnknown(error)
