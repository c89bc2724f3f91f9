/*
 * Shows the data treatment sentence with one link inside it, which opens the policy outside the
 * app. The link is the only entry of the array, so the translation has to mark its words with tag
 * 0.
 */
import { Text } from '@kuvo/ui-kit'
import { openURLExternally } from '@kuvo/utils'
import { Trans, useTranslation } from 'react-i18next'
import { POLICY_LINKS } from './POLICY_LINKS'

export function DataTreatmentNotice() {
  const { t } = useTranslation('feature-journey-identity')
  return (
    <Text.Legal intensity="weak">
      <Trans
        t={t}
        i18nKey="account-creation-cellphone-input.data-treatment"
        components={[
          <Text.Legal
            key="link"
            underlined
            intensity="strong"
            role="link"
            onPress={() => void openURLExternally(POLICY_LINKS.dataTreatment)}
          />,
        ]}
      />
    </Text.Legal>
  )
}
