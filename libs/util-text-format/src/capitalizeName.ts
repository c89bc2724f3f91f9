/** "Ana Lucía O'Neill-Álvarez" */
export const capitalizeName = (name?: string | null) =>
  // `\b` would take the letter after an accented one for the start of a word.
  (name ?? '').toLowerCase().replace(/[\p{L}\p{M}\d_]+/gu, (word) => word.charAt(0).toUpperCase() + word.slice(1))
