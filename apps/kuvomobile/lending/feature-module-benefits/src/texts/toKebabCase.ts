/** "credit_line_increase" in a text's key: "credit-line-increase". The case of the letters stays. */
export const toKebabCase = (text?: string | null) => text?.replaceAll('_', '-') ?? ''
