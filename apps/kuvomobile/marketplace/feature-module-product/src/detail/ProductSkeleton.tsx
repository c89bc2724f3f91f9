import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { StateContainer } from './ScreenContainer'
import { SquareBackButton } from './SquareBackButton'
import { useTabsAway } from './useTabsAway'

export function ProductSkeleton() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details' })
  const styles = useStyles()
  useTabsAway()
  return (
    <StateContainer>
      <View style={styles.page}>
        <SquareBackButton />
        <View role="status" aria-busy aria-label={t('loading')} style={styles.content}>
          <Skeleton style={styles.picture} />
          <Skeleton rounded="full" style={styles.title} />
          <Skeleton rounded="full" style={styles.price} />
          <Skeleton style={styles.widget} />
          <View style={styles.row}>
            <Skeleton style={styles.box} />
            <Skeleton style={styles.box} />
            <Skeleton style={styles.box} />
          </View>
        </View>
      </View>
    </StateContainer>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, padding: theme.Spacing24, paddingTop: theme.Spacing8 },
  content: { gap: theme.Spacing16, marginTop: theme.Spacing12 },
  picture: {
    width: '100%',
    aspectRatio: 1.19,
    borderRadius: theme.BorderRadiusRound24,
    borderTopLeftRadius: 171,
    borderTopRightRadius: 171,
  },
  title: { width: '70%', height: theme.Size24 },
  price: { width: '45%', height: theme.Size40 },
  widget: { width: '100%', height: 56 },
  row: { flexDirection: 'row', gap: theme.Spacing12 },
  box: { width: 64, height: 64 },
}))
