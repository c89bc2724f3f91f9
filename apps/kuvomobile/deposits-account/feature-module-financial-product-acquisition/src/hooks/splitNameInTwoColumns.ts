/** “Ana María Gómez Restrepo” stands in two lines of two words. */
export const splitNameInTwoColumns = (fullName = '') =>
  fullName
    .trim()
    .split(/\s+/)
    .reduce((name, word, index) => name + (index % 2 === 0 ? '\n' : ' ') + word)
