/** "1.234.567.890" */
export const nationalIdFormatter = (id?: string | null) =>
  (id ?? '')
    .replace(/\D/g, '')
    .replace(/^0+/, '')
    .replace(/\B(?=(\d{3})+$)/g, '.')
