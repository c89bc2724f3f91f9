// Two bytes of UTF-8 that somebody read as two letters of a Windows text.
const letters: Record<string, string> = {
  '\u00c3\u00a1': 'á',
  '\u00c3\u00a9': 'é',
  '\u00c3\u00ad': 'í',
  '\u00c3\u00b3': 'ó',
  '\u00c3\u00ba': 'ú',
  '\u00c3\u00b1': 'ñ',
  '\u00c3\u0081': 'Á',
  '\u00c3\u2030': 'É',
  '\u00c3\u008d': 'Í',
  '\u00c3\u201c': 'Ó',
  '\u00c3\u0161': 'Ú',
  '\u00c3\u2018': 'Ñ',
}

/** Repairs Spanish letters that arrived wrongly decoded. */
export function decodeSpecialChars(text: unknown) {
  if (typeof text !== 'string') {
    console.error('Invalid text provided')
    return ''
  }
  return text.replace(/\u00c3./g, (wrong) => letters[wrong] ?? wrong)
}
