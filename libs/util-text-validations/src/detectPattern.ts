/** What somebody seems to be typing, by the shapes that tell the kinds of Bre-B keys apart. */
export function detectPattern(text?: string | null) {
  if (!text) return 'empty'
  if (text.startsWith('@')) return 'alphanumeric'
  if (text.includes('@')) return 'email'
  return /[A-Za-z]/.test(text) ? 'potential-email' : 'numeric'
}
