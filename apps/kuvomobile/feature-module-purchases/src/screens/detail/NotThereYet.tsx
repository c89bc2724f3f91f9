import { useServerDecision } from '@kuvo/shared-hooks'
import { EmptyState, KuvoLoader } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { FeatureProfileRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useScreenContext } from './ScreenContextProvider'

/** Looks for a purchase that nobody knows, as often as somebody wants. */
export function NotThereYet() {
  const [round, setRound] = useState(1)
  return <Search key={round} onRepeat={() => setRound(round + 1)} />
}

/**
 * After a payment it appears within seconds; whoever never got to pay has none. Which of the
 * two it is can't be told here, so it is looked for a while, and nothing is promised.
 */
function Search({ onRepeat }: { onRepeat: () => void }) {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases-v2.not-there' })
  const navigation = useKuvoNavigation()
  const { refetch } = useScreenContext()
  const { status } = useServerDecision({
    ask: async () => (await refetch({ throwOnError: true })).data,
    isDecided: (data) => Boolean(data?.purchase),
  })
  if (status === 'waiting') return <KuvoLoader message={t('looking')} />
  return (
    <EmptyState
      title={t('title')}
      description={t('description')}
      action={
        <>
          <Button.Primary onPress={() => navigation.navigate(FeatureProfileRoutes.FEATURE_MODULE_PURCHASES)}>
            {t('all')}
          </Button.Primary>
          <Button.Ghost onPress={onRepeat}>{t('again')}</Button.Ghost>
        </>
      }
    />
  )
}
