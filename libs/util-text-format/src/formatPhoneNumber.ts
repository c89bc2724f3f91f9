type PhoneFormat = { phoneNumber: string; includeCountryCode?: boolean; countryCode?: string }

/** "(+57) 123-456-7890" */
export function formatPhoneNumber({ phoneNumber, includeCountryCode = true, countryCode = '57' }: PhoneFormat) {
  const all = phoneNumber.replace(/\D/g, '')
  const hasOwnCode = phoneNumber.startsWith('+')
  const digits = hasOwnCode ? all.slice(2) : all
  if (!digits) return ''
  const groups = [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6, 10)].filter(Boolean).join('-')
  return includeCountryCode ? `(+${hasOwnCode ? all.slice(0, 2) : countryCode}) ${groups}` : groups
}
