import { useTranslation } from 'react-i18next'
import type texts from './texts.es.json'

type Words = (typeof texts)['feature-module-settings']

/** All words of one screen. */
export const useWords = <Key extends keyof Words>(key: Key, values: Record<string, string> = {}) =>
  useTranslation('feature-module-settings').t(key, { returnObjects: true, ...values }) as unknown as Words[Key]
