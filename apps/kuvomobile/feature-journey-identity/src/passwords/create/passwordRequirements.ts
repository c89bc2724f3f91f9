import {
  PasswordDigitRegex,
  PasswordLowerCaseRegex,
  PasswordSpecialCharacterRegex,
  PasswordUpperCaseRegex,
} from '@kuvo/util-text-validations'

const PASSWORD_MIN_LENGTH = 8
export const PASSWORD_MAX_LENGTH = 40

/** What the form ticks off while the person types. */
export const getPasswordRequirements = (password: string) => ({
  minLength: password.length >= PASSWORD_MIN_LENGTH,
  hasLowerCase: PasswordLowerCaseRegex.test(password),
  hasUpperCase: PasswordUpperCaseRegex.test(password),
  hasNumber: PasswordDigitRegex.test(password),
  hasSymbol: PasswordSpecialCharacterRegex.test(password),
})
