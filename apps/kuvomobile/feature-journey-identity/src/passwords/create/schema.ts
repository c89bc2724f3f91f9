import { NoWhitespaceRegex } from '@kuvo/util-text-validations'
import type { TFunction } from 'i18next'
import * as v from 'valibot'
import { getPasswordRequirements, PASSWORD_MAX_LENGTH } from './passwordRequirements'

export const defaultValues = { password: '', confirmPassword: '' }

export const schema = (t: TFunction<'feature-journey-identity', 'create-password'>) =>
  v.pipe(
    v.object({
      password: v.pipe(
        v.string(),
        v.check((password) => !password || NoWhitespaceRegex.test(password), t('form.requirements.no-spaces-error')),
        v.maxLength(PASSWORD_MAX_LENGTH, t('form.requirements.max-length-error')),
        // The list of requirements says which one is missing.
        v.check((password) => Object.values(getPasswordRequirements(password)).every(Boolean), ''),
      ),
      confirmPassword: v.string(),
    }),
    v.forward(
      v.partialCheck(
        [['password'], ['confirmPassword']],
        ({ password, confirmPassword }) => password === confirmPassword,
        t('form.confirm-password.error'),
      ),
      ['confirmPassword'],
    ),
  )
