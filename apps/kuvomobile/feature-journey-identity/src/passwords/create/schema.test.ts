import type { TFunction } from 'i18next'
import { flatten, safeParse } from 'valibot'
import { getPasswordRequirements } from './passwordRequirements'
import { schema } from './schema'

const t = ((key: string) => key) as unknown as TFunction<'feature-journey-identity', 'create-password'>

/** The message of each field, as the form shows it. */
function check(password: string, confirmPassword = password) {
  const { issues } = safeParse(schema(t), { password, confirmPassword })
  const nested = issues && flatten<ReturnType<typeof schema>>(issues).nested
  return { password: nested?.password?.[0], confirmPassword: nested?.confirmPassword?.[0] }
}

const long = `Aa1*${'x'.repeat(37)}`

test.each([
  ['Clave12*', undefined],
  ['Clave1*', ''],
  ['clave12*', ''],
  ['Clavexx*', ''],
  ['Clave123', ''],
  ['ñÉ123456*', ''],
  ['Clave 12*', 'form.requirements.no-spaces-error'],
  [long, 'form.requirements.max-length-error'],
  [long.slice(1, 41), ''],
])('the password “%s”', (password, message) => {
  expect(check(password).password).toBe(message)
})

test('one character more in the repetition', () => {
  expect(check('Clave12*', 'Clave12*x')).toEqual({ confirmPassword: 'form.confirm-password.error' })
})

test('a password that is only too long has all that is asked for', () => {
  expect(Object.values(getPasswordRequirements(long))).toEqual([true, true, true, true, true])
  expect(Object.values(getPasswordRequirements(''))).toEqual([false, false, false, false, false])
})
