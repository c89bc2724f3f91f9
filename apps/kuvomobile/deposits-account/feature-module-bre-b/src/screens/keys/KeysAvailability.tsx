import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { FeatureModuleDepositsBreBRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useBreBContext } from '../../zone/BreBContext'
import { isInTheMaking } from '../../zone/keys'
import { KeysPage } from './KeysPage'

/** The keys that one can have. On the way to the first one, leaving without it is asked about. */
export function KeysAvailability() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b.keys-availability.optimal' })
  const { changes, data } = useBreBContext()
  const { keysAlreadyRegistered, keysAvailableToRegister } = data
  const navigation = useKuvoNavigation()
  const isOnTheWay = navigation.getState().routes.some(({ name }) => name === Routes.KEYS_ONBOARDING)
  const hasAsked = changes.length > 0 || keysAvailableToRegister.some(isInTheMaking)
  const isLeavingWithout =
    isOnTheWay && !hasAsked && keysAlreadyRegistered.length === 0 && keysAvailableToRegister.length > 0
  const askBeforeLeaving = () => navigation.navigate(Routes.KEYS_EXIT_CONFIRMATION)
  return (
    <KeysPage
      title={t('title')}
      description={t('description')}
      onBack={isLeavingWithout ? askBeforeLeaving : undefined}
    >
      {isLeavingWithout && <SystemBack onPress={askBeforeLeaving} />}
    </KeysPage>
  )
}

function SystemBack({ onPress }: { onPress: () => void }) {
  useBackHandlerRemover(() => {
    onPress()
    return true
  })
  return null
}
