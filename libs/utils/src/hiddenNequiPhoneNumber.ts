export const hiddenNequiPhoneNumber = (phone: string, withCountryCode = false) =>
  `${withCountryCode ? '(+57) ***' : '(***)'} *** ${phone.slice(-4)}`
