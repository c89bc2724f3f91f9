/** A cellphone without its country's code. */
export const ColombianCellphoneRegex = /^[39]\d{9}$/
export const ColombianBankAccountNumberRegex = /^\d{8,15}$/

/** The number of each kind of identity document. */
export const ID_REGEX = {
  ColombiaCc: /^(\d{5,11}|\d{9}-\d|[A-Z]{2}\d{7})$/,
  IdentityCard: /^\d{10,11}$/,
  Passport: /^[A-Za-z]{2}\d{6}$/,
  ForeignerCc: /^[A-Za-z]{0,3}\d{6,10}$/,
  BirthCertificate: /^\d{15,20}$/,
  ForeignIdentificationDocument: /^[A-Za-z0-9]{1,20}$/,
  Nit: /^\d{9,10}(-\d)?$/,
}
export const ColombianIdRegex = ID_REGEX.ColombiaCc

/** The value of each kind of Bre-B key. */
export const BRE_B_KEYS_REGEX = {
  BreBEmail: /^[A-Za-z0-9._%+-]{1,30}@[A-Za-z0-9.-]{1,61}\.[A-Za-z]{2,}$/,
  Dni: /^\d{5,18}$/,
  Cellphone: ColombianCellphoneRegex,
  AlphanumericKey: /^@[A-Za-z0-9]{5,20}$/,
  CommerceCode: /^00\d{8}$/,
}

/** Accents, ñ, apostrophes, full stops and hyphens belong to names; nothing at all passes too. */
export const SpanishNameRegex = /^[ A-Za-z\u00C0-\u00FF'.-]*$/
