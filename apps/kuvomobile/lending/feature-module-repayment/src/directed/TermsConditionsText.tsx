import { Text } from '@kuvo/ui-kit'
import { Installation } from '@kuvo/util-environment'
import { openURLExternally } from '@kuvo/utils'
import { Trans, useTranslation } from 'react-i18next'
import { View } from 'react-native'

export function TermsConditionsText() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'directed-payment.welcome' })
  return (
    <View>
      <Text.Legal align="center">
        <Trans
          t={t}
          i18nKey="terms-text"
          components={[
            <Text.Legal key="words" align="center" />,
            <Text.Legal
              key="link"
              color="interactive"
              underlined
              onPress={() => void openURLExternally(Installation.REPAYMENT_TERMS_URL)}
            />,
          ]}
        />
      </Text.Legal>
    </View>
  )
}
