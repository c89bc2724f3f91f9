/*
 * Shows a centred legal sentence with two links that open outside the app. The entity that started
 * the verification decides both the wording and the pair of pages.
 */
import { useIdentityVerificationContext } from '@kuvo/feature-identity-verification'
import { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { Text } from '@kuvo/ui-kit'
import { openURLExternally } from '@kuvo/utils'
import { Trans, useTranslation } from 'react-i18next'
import { POLICY_LINKS } from '../../legal/POLICY_LINKS'

/** What may be done with the photos, in the words of the company that asks for them. */
export function PhotosNotice() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'idv.entry-point' })
  const isCf = useIdentityVerificationContext().sourceEntity === LegalEntity.Cf
  // The order matters: Trans matches the array by index, so the first page fills the tag 0 of the
  // translation and the second fills tag 1. Swapping them would put the right words on the wrong
  // page.
  const pages = isCf
    ? (['cfTermsAndConditions', 'cfPrivacyPolicy'] as const)
    : (['dataTreatment', 'privacyPolicy'] as const)
  return (
    <Text.Legal align="center" intensity="weak">
      <Trans
        t={t}
        i18nKey={isCf ? 'notice-cf' : 'notice'}
        components={pages.map((page) => (
          <Text.Legal
            key={page}
            underlined
            intensity="strong"
            role="link"
            onPress={() => void openURLExternally(POLICY_LINKS[page])}
          />
        ))}
      />
    </Text.Legal>
  )
}
