/*
 * Draws the bar above the page: whatever the owner passes as children on the left, and a button to
 * close the browser on the right. It holds no state, and closing is left to the owner.
 */
import { Icon } from '@kuvo/ui-kit'
import { ButtonSurface } from '@kuvo/ui-primitives'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

interface HeaderProps {
  onClose: () => void
  /**
   * May be left out: the empty content box still takes up the free width and keeps the close
   * button at the right end.
   */
  children?: ReactNode
}

export function Header({ onClose, children }: HeaderProps) {
  const { t } = useTranslation('feature-module-in-app-browser')
  const styles = useStyles()
  return (
    <SafeAreaView edges={['top']} style={styles.bar}>
      <View style={styles.row}>
        <View style={styles.content}>{children}</View>
        <ButtonSurface accessibilityLabel={t('close')} onPress={onClose} style={styles.close}>
          <Icon name="close" />
        </ButtonSurface>
      </View>
    </SafeAreaView>
  )
}

/**
 * The minimum height lets the bar grow with taller children instead of cutting them off. The
 * zIndex lifts the bar, and with it the shadow, over what follows it.
 */
const useStyles = makeStyles((theme) => ({
  bar: { zIndex: 1, backgroundColor: theme.ColorBackgroundBaseDefault, boxShadow: elevation.card },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: theme.Spacing16 },
  content: { flex: 1 },
  close: { padding: theme.Spacing8 },
}))
