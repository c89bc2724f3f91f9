/*
 * Shows an empty state and the next step for somebody without credit. Whether they were refused
 * picks both the texts and the buttons: the refused are led to shopping or savings, others to an
 * application.
 */
import { useWasRefused } from '@kuvo/shared-feature-benefits'
import { EmptyState } from '@kuvo/ui-components'
import { SceneHouse } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureJourneyAuthenticatedCfRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useApplyAgain } from '../offers/useApplyAgain'
import { useGoShopping } from './useGoShopping'

/** For somebody who has no credit and no offer of one. */
export function NoCredit() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'no-credit' })
  // Both actions are prepared on each render though the main button uses one of them, because
  // hooks cannot be called conditionally.
  const apply = useApplyAgain()
  const goShopping = useGoShopping()
  const navigation = useKuvoNavigation()
  const wasRefused = useWasRefused()
  // Whoever has just been refused would only hear it again.
  const state = wasRefused ? 'refused' : 'open'
  const styles = useStyles()
  // Texts and action hang on the same flag and must change together: 'refused' reads
  // refused.title, refused.description and refused.cta and goes shopping, while 'open' reads the
  // same three under open and applies.
  return (
    <View style={styles.body}>
      <EmptyState Scene={SceneHouse} title={t(`${state}.title`)} description={t(`${state}.description`)} />
      <View style={styles.ways}>
        <Button.Primary isFullWidth onPress={wasRefused ? goShopping : apply}>
          {t(`${state}.cta`)}
        </Button.Primary>
        {wasRefused && (
          <Button.Ghost isFullWidth onPress={() => navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.DEPOSITS)}>
            {t('refused.savings')}
          </Button.Ghost>
        )}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  body: { flexGrow: 1, gap: theme.Spacing24 },
  ways: { gap: theme.Spacing8 },
}))
