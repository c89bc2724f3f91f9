import { useTranslation } from 'react-i18next'
import type texts from '../texts.es.json'

type Words = (typeof texts)['feature-module-marketplace']['report-problem']

/** Each step reads all words of the wizard at once. */
export const useWords = () =>
  useTranslation('feature-module-marketplace').t('report-problem', { returnObjects: true }) as unknown as Words
