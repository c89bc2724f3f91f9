export {
  BRE_B_KEYS_REGEX,
  ColombianBankAccountNumberRegex,
  ColombianCellphoneRegex,
  ColombianIdRegex,
  ID_REGEX,
  SpanishNameRegex,
} from './colombia'
export { detectPattern } from './detectPattern'
export { findSimilarDomain } from './findSimilarDomain'
export { isStringInList } from './isStringInList'
export { levenshteinDistance } from './levenshteinDistance'
export {
  NoWhitespaceRegex,
  PasswordDigitRegex,
  PasswordLowerCaseRegex,
  PasswordSpecialCharacterRegex,
  PasswordUpperCaseRegex,
} from './password'
