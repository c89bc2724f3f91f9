import { createContext, use } from 'react'
import type { Standing } from './standingOf'

interface Validation {
  /** To which the latest code belongs. */
  validationId: string
  setValidationId: (id: string) => void
  standing?: Standing
  hasFailed: boolean
  /** Where the check stands by now, for whoever has just sent something. */
  lookAgain: () => Promise<Standing | undefined>
  /** The phone is this person's. Told once. */
  finish: () => void
}

export const PhoneValidationContext = createContext<Validation>({
  validationId: '',
  setValidationId: () => {},
  hasFailed: false,
  lookAgain: async () => undefined,
  finish: () => {},
})

export const usePhoneValidation = () => use(PhoneValidationContext)
