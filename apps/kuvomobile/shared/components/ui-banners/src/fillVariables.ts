const variables = new Map([
  ['loanRate', '0'],
  ['loanCount', '6'],
])

/** Campaigns may speak of "${loanCount} cuotas"; a name that nobody knows leaves nothing behind. */
export const fillVariables = (text: string | undefined) =>
  text?.replace(/\$\{([^}]*)\}/g, (_, name: string) => variables.get(name) ?? '')
