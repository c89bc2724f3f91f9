import { LendingModuleConstants } from '@kuvo/feature-module-lending'
import { Touchable } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { openURLExternally } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'

const OpenTermsAndCondition = () => void openURLExternally(LendingModuleConstants.termsAndConditionsCupoUrl)

export function TermsAndConditionForCupoAndIntro() {
  const { t } = useTranslation('feature-journey-originations', {
    keyPrefix: 'components.terms-and-conditions.cupo-and-intro',
  })
  return (
    <Touchable role="link" onPress={OpenTermsAndCondition}>
      <Text.Legal>
        {t('text')} <Text.Legal color="interactive">{t('link')}</Text.Legal>
      </Text.Legal>
    </Touchable>
  )
}

export function TermsAndConditionComponentForZuveriAndSld() {
  const { t } = useTranslation('feature-journey-originations', {
    keyPrefix: 'components.terms-and-conditions.zuveri-and-sld',
  })
  return (
    <Touchable role="link" onPress={OpenTermsAndCondition}>
      <Text.Legal>{t('text')}</Text.Legal>
    </Touchable>
  )
}
