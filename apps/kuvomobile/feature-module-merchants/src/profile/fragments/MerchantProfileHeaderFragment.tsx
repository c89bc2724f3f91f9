import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles, surface, withAlpha } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useScreenContext } from '../ScreenContext'

/** The way back, and the search among what this merchant sells. */
export function MerchantProfileHeaderFragment() {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-profile-v3.header-fragment' })
  const styles = useStyles()
  const { merchant, safeAreaInsetTop, handleGoBack, handleSearchPress } = useScreenContext()
  return (
    <View style={[styles.row, { top: safeAreaInsetTop }]}>
      <Touchable aria-label={t('back')} onPress={handleGoBack} style={[styles.light, styles.back]}>
        <Icon name={IconName.Left} size={24} />
      </Touchable>
      <Touchable onPress={handleSearchPress} style={[styles.light, styles.search]}>
        <Icon name={IconName.Search} size={20} />
        <Text.Body style={styles.prefix}>{t('search')}</Text.Body>
        <Text.Title variant="group" numberOfLines={1} style={styles.name}>
          {merchant.name}
        </Text.Title>
      </Touchable>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 2,
    flexDirection: 'row',
    gap: theme.Spacing12,
    paddingVertical: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
  },
  light: {
    height: theme.Size40,
    alignItems: 'center',
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: withAlpha(surface.white, 0.96),
  },
  back: { width: theme.Size40, justifyContent: 'center' },
  search: { flex: 1, flexDirection: 'row', gap: theme.Spacing8, paddingHorizontal: theme.Spacing12 },
  prefix: { flexShrink: 0 },
  name: { flex: 1 },
}))
