/*
 * Shows the questions' web page under a translated title, with an address worked out once, on the
 * first render.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { addressOf } from './addressOf'
import { WebPageScreen } from './WebPageScreen'

export function FrequentQuestions() {
  const { t } = useTranslation('feature-module-profile')
  const [uri] = useState(() => addressOf('faq', t))
  return <WebPageScreen title={t('faq.tab-name')} uri={uri} edges={['top']} />
}
