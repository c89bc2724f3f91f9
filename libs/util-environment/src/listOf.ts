/** The members of a setting that holds several, separated by commas. */
export const listOf = (setting: string) =>
  setting
    .split(',')
    .map((member) => member.trim())
    .filter(Boolean)
