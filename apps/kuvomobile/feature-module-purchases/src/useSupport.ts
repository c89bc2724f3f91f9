import { useContactSupport } from '@kuvo/util-contact-channels'
import { useTranslation } from 'react-i18next'
import { usePurchasesAmpliEvents } from './events'
import type { Purchase } from './types'
import { shortIdOf } from './utilities'

/** Opens the chat with our people; what it's about is written already. */
export function useSupport() {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases-v2.support' })
  const { handleWhatsappContact } = useContactSupport()
  const { AMPLI_CONTACT_SUPPORT, AMPLI_SELECT_DOWNLOAD_INVOICE } = usePurchasesAmpliEvents()
  const valuesOf = (purchase?: Purchase | null) => ({
    id: shortIdOf({ applicationId: purchase?.applicationId ?? null }),
    store: purchase?.ally?.name ?? purchase?.store?.name ?? '',
  })
  return {
    askAbout(purchase?: Purchase | null, orderStatus?: string | null) {
      AMPLI_CONTACT_SUPPORT({ allySlug: purchase?.ally?.slug, orderStatus })
      handleWhatsappContact({ text: t('question', valuesOf(purchase)) })
    },
    /** No answer of the server holds one. */
    askForInvoice(purchase?: Purchase | null) {
      AMPLI_SELECT_DOWNLOAD_INVOICE({ allySlug: purchase?.ally?.slug })
      handleWhatsappContact({ text: t('invoice', valuesOf(purchase)) })
    },
  }
}
