/** The same elements in a new list, every order as likely as any other. */
export function shuffleOnce<Item>(list: readonly Item[]): Item[] {
  const shuffled = [...list]
  for (let last = shuffled.length - 1; last > 0; last--) {
    const chosen = Math.floor(Math.random() * (last + 1))
    const held = shuffled[last] as Item
    shuffled[last] = shuffled[chosen] as Item
    shuffled[chosen] = held
  }
  return shuffled
}
