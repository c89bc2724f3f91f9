/*
 * Shows an empty state with a button that calls what `useApplyAgain` returns.
 */
import { EmptyState } from '@kuvo/ui-components'
import { SceneHouse } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useApplyAgain } from '../offers/useApplyAgain'

/** For somebody who has no credit and no offer of one. */
export function NoCredit() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'no-credit' })
  const apply = useApplyAgain()
  // `useStyles` is a hook too; calling it inside the markup works because no return comes before
  // it.
  return (
    <View style={useStyles().body}>
      <EmptyState Scene={SceneHouse} title={t('title')} description={t('description')} />
      <Button.Primary isFullWidth onPress={apply}>
        {t('cta')}
      </Button.Primary>
    </View>
  )
}

/**
 * `flexGrow` lets the view take the free height of a parent that grows, as in the credits tab.
 */
const useStyles = makeStyles((theme) => ({ body: { flexGrow: 1, gap: theme.Spacing24 } }))
