import { Sheet } from '@kuvo/deposits-ui-components'
import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { Button, Text } from '@kuvo/ui-kit'
import { FeatureModuleDepositsAccountRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'

/** Explains a part of the balance's details, and leads back there. */
export function InfoModal() {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'info-modal' })
  const { title, description } = useKuvoRoute<{ title?: string; description?: string } | undefined>().params ?? {}
  const navigation = useKuvoNavigation()
  const openSavings = useOpenSavings()
  return (
    <Sheet label={title} onLeave={openSavings}>
      {title ? <Text.Title variant="section">{title}</Text.Title> : null}
      {description ? <Text.Body>{description}</Text.Body> : null}
      <Button.Primary isFullWidth onPress={() => navigation.replace(FeatureModuleDepositsAccountRoutes.DETAILS)}>
        {t('button.go-back')}
      </Button.Primary>
    </Sheet>
  )
}
