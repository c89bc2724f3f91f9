export {
  NoWhitespaceRegex,
  PasswordDigitRegex,
  PasswordLowerCaseRegex,
  PasswordSpecialCharacterRegex,
  PasswordUpperCaseRegex,
} from './password'
