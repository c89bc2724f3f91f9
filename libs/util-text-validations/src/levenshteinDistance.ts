/** How many characters have to be put in, taken out or replaced to make one text the other. */
export function levenshteinDistance(first: string, second: string) {
  let above = Array.from({ length: second.length + 1 }, (_, column) => column)
  for (let row = 1; row <= first.length; row++) {
    const current = [row]
    for (let column = 1; column <= second.length; column++) {
      const [diagonal, up, left] = [above[column - 1], above[column], current[column - 1]] as [number, number, number]
      current.push(first[row - 1] === second[column - 1] ? diagonal : 1 + Math.min(diagonal, up, left))
    }
    above = current
  }
  return above[second.length] as number
}
