import { es } from 'date-fns/locale/es'
import { setDefaultOptions } from 'date-fns/setDefaultOptions'
import { getLocales } from 'expo-localization'
import i18next, { type LanguageDetectorAsyncModule } from 'i18next'
import { initReactI18next } from 'react-i18next'
import { texts } from '../generated/texts'

const supported = ['es']
const fallback = 'es'

const languageDetector: LanguageDetectorAsyncModule = {
  type: 'languageDetector',
  async: true,
  init: () => undefined,
  cacheUserLanguage: () => undefined,
  detect(callback) {
    const code = getLocales()[0]?.languageCode ?? fallback
    setDefaultOptions({ locale: es })
    callback(supported.includes(code) ? code : fallback)
  },
}

export async function initI18n() {
  await i18next
    .use(languageDetector)
    .use(initReactI18next)
    .init({
      fallbackLng: supported,
      supportedLngs: supported,
      resources: { es: texts },
      // React escapes what it draws; doing it twice shows "O&#39;Neill".
      interpolation: { escapeValue: false },
      react: { useSuspense: false },
      saveMissing: __DEV__,
      missingKeyHandler: (_languages, namespace, key) => console.error(`No text for ${namespace}: ${key}`),
    })
}
