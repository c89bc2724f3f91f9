import { getI18n } from 'react-i18next'

/** What the phone's own prompt says. */
export const promptText = () =>
  getI18n()?.t('biometric-prompt.reason', { ns: 'feature-module-auth', defaultValue: 'Kuvo' }) ?? 'Kuvo'
