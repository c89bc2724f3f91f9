import { es } from 'date-fns/locale/es'
import { setDefaultOptions } from 'date-fns/setDefaultOptions'
import i18next, { type LanguageDetectorAsyncModule } from 'i18next'
import { initReactI18next } from 'react-i18next'
import { texts } from '../generated/texts'

const supported = ['es']

const languageDetector: LanguageDetectorAsyncModule = {
  type: 'languageDetector',
  async: true,
  init: () => undefined,
  cacheUserLanguage: () => undefined,
  detect(callback) {
    // Whatever the phone's language is: there are no other texts.
    setDefaultOptions({ locale: es })
    callback('es')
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

// While developing, a changed text comes with a new evaluation of this file.
if (__DEV__ && i18next.isInitialized) {
  i18next.store.data.es = texts
  i18next.emit('languageChanged', 'es')
}
