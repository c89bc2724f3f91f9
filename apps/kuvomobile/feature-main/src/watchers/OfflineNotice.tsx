import { Icon, IconName } from '@kuvo/ui-components-mobile-legacy'
import { announce, Text } from '@kuvo/ui-kit'
import { LivingView, makeStyles, motion } from '@kuvo/ui-theme'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useSelector } from 'react-redux'
import type { RootState } from '../store'

/** Just under the status bar, above where screens begin, for as long as there is no connection. */
export function OfflineNotice() {
  const { t } = useTranslation('feature-main', { keyPrefix: 'offline' })
  const isOffline = useSelector(({ main }: RootState) => main.networkStatus.shouldShowNetworkError)
  const { top } = useSafeAreaInsets()
  const styles = useStyles()
  const notice = t('notice')
  useEffect(() => {
    if (isOffline) announce(notice)
  }, [isOffline, notice])

  return (
    <View role="status" aria-live="polite" style={[styles.place, { top: Math.max(top, 4) }]}>
      {isOffline && (
        <LivingView style={[styles.notice, appears]}>
          <Icon name={IconName.WifiSlash} size="xs" color="ColorIconInvertDefault" />
          <Text.Legal intensity="50">{notice}</Text.Legal>
        </LivingView>
      )}
    </View>
  )
}

const appears = { animationName: { from: { opacity: 0 } }, animationDuration: motion.duration.move }

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing4,
    height: 20,
    paddingHorizontal: theme.Spacing8,
    borderRadius: borderRadius.full,
    backgroundColor: colors.neutral[900],
  },
}))
