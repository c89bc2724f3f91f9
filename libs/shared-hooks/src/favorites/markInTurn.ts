import { currentSession, SessionOverError } from '@kuvo/data-access-graphql'

interface Mark {
  /** Which mark it is, of all that there are. */
  id: string
  isFavorite: boolean
  send: () => Promise<unknown>
  /** Brings back what the server holds. */
  show: (isFavorite: boolean) => void
}

interface Turn {
  /** What the server knew last. */
  isFavorite: boolean
  open: number
  /** The request that the next one waits for. */
  last: Promise<unknown>
}

/** Marks on their way, of each session. */
const underway = new WeakMap<object, Map<string, Turn>>()

/**
 * Two quick presses go out one after the other. In the end the heart shows what the server holds. After a logout nothing
 * is sent any more, and a late answer shows nothing to the next person.
 */
export async function markInTurn({ id, isFavorite, send, show }: Mark) {
  const session = currentSession()
  const marks = underway.get(session) ?? new Map<string, Turn>()
  const mark = marks.get(id) ?? { isFavorite: !isFavorite, open: 0, last: Promise.resolve() }
  underway.set(session, marks.set(id, mark))
  mark.open += 1
  const isOver = () => session !== currentSession()
  const request = mark.last.then(() => {
    if (isOver()) throw new SessionOverError()
    return send()
  })
  mark.last = request.catch(() => {})
  try {
    await request
    if (isOver()) throw new SessionOverError()
    mark.isFavorite = isFavorite
  } catch (error) {
    if (mark.open === 1 && !isOver()) show(mark.isFavorite)
    throw error
  } finally {
    mark.open -= 1
    if (mark.open === 0) marks.delete(id)
  }
}
