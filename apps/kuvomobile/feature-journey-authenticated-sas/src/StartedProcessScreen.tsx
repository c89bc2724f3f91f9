import { MessageScreen } from '@kuvo/ui-components'
import { SceneSunrise } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useGoHome, useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { ComingSoonScreen } from './ComingSoonScreen'

/** Stands where the steps of a purchase or of an application will be. */
export function StartedProcessScreen() {
  const processId = useKuvoRoute<{ processId?: string } | undefined>().params?.processId
  // A link may lead here without anything having begun.
  return processId ? <StartedProcess id={processId} /> : <ComingSoonScreen />
}

/** Says what became of it so far. */
function StartedProcess({ id }: { id: string }) {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'startedProcess' })
  const goHome = useGoHome()
  const kind = id.startsWith('fake-') ? 'trial' : 'application'
  return (
    <MessageScreen
      Scene={SceneSunrise}
      title={t(`${kind}.title`)}
      description={t(`${kind}.description`, { id: id.slice(0, 8).toUpperCase() })}
      handleOnClose={goHome}
      actions={
        <Button.Primary isFullWidth onPress={goHome}>
          {t('home')}
        </Button.Primary>
      }
    />
  )
}
