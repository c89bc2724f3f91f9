export const PasswordLowerCaseRegex = /[a-z]/
export const PasswordUpperCaseRegex = /[A-Z]/
export const PasswordDigitRegex = /[0-9]/
/** Any printable ASCII character that is neither letter, digit nor space. */
export const PasswordSpecialCharacterRegex = /[!-/:-@[-`{-~]/
export const NoWhitespaceRegex = /^\S+$/
