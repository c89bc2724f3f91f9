interface Mark {
  /** Which mark it is, of all that there are. */
  id: string
  isFavorite: boolean
  send: () => Promise<unknown>
  /** Brings back what the server holds. */
  show: (isFavorite: boolean) => void
}

/** Marks on their way: what the server knew last, and the request that the next one waits for. */
const underway = new Map<string, { isFavorite: boolean; open: number; last: Promise<unknown> }>()

/** Two quick presses go out one after the other. In the end the heart shows what the server holds. */
export async function markInTurn({ id, isFavorite, send, show }: Mark) {
  const mark = underway.get(id) ?? { isFavorite: !isFavorite, open: 0, last: Promise.resolve() }
  underway.set(id, mark)
  mark.open += 1
  const request = mark.last.then(send)
  mark.last = request.catch(() => {})
  try {
    await request
    mark.isFavorite = isFavorite
  } catch (error) {
    if (mark.open === 1) show(mark.isFavorite)
    throw error
  } finally {
    mark.open -= 1
    if (mark.open === 0) underway.delete(id)
  }
}
