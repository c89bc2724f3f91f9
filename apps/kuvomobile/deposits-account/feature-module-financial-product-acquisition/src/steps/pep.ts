import { boolean, object } from 'valibot'

export const schema = (t: (key: 'validation') => string) =>
  object({ isPep: boolean(t('validation')), hasPepRelative: boolean(t('validation')) })

interface PepAnswers {
  isPep?: boolean
  hasPepRelative?: boolean
}

/** Nobody declares what they didn't say: without an earlier answer none is chosen. */
export const getDefaultValues = ({ isPep, hasPepRelative }: PepAnswers = {}) => ({ isPep, hasPepRelative })
