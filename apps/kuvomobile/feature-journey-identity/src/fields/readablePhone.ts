/** "+573104004821" → "310 400 4821", which stays on one line. */
export const readablePhone = (phoneNumber: string) =>
  phoneNumber.replace(/^\+57/, '').replace(/^(\d{3})(\d{3})(\d+)$/, '$1\u00A0$2\u00A0$3')
