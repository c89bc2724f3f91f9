/** "+573104004821" → "310 ••• 4821" */
export function maskPhone(phoneNumber: string) {
  // Only a leading +57 is dropped; other prefixes stay in the digits.
  const digits = phoneNumber.replace(/^\+57/, '')
  return `${digits.slice(0, 3)} ••• ${digits.slice(-4)}`
}
