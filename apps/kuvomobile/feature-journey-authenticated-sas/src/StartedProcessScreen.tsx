import { MessageScreen } from '@kuvo/ui-components'
import { SceneSunrise } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useGoHome, useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'

/** Stands where the steps of an application will be, and says what became of it so far. */
export function StartedProcessScreen() {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'startedProcess' })
  const { processId = '' } = useKuvoRoute<{ processId?: string }>().params
  const goHome = useGoHome()
  const kind = processId.startsWith('fake-') ? 'trial' : 'application'
  return (
    <MessageScreen
      Scene={SceneSunrise}
      title={t(`${kind}.title`)}
      description={t(`${kind}.description`, { id: processId.slice(0, 8).toUpperCase() })}
      handleOnClose={goHome}
      actions={
        <Button.Primary isFullWidth onPress={goHome}>
          {t('home')}
        </Button.Primary>
      }
    />
  )
}
