/** "¿Cuánto vale?" → "cuanto_vale" */
export const toSlideKey = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z0-9\s]/g, '')
    .trim()
    .replace(/\s+/g, '_')
