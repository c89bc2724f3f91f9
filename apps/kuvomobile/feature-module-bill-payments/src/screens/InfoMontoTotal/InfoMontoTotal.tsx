import { Avatar, Button, Icon, Text, useSheetAttention } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentRef, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useInfoMontoTotal } from './useInfoMontoTotal'

/** Explains the total on a drawer over the hub. */
export function InfoMontoTotal() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.info-monto-total' })
  const { text, actions } = useInfoMontoTotal()
  const styles = useStyles()
  const drawer = useRef<ComponentRef<typeof View>>(null)
  useSheetAttention(true, drawer)
  return (
    <View style={styles.scrim}>
      <SafeAreaView
        ref={drawer}
        edges={['bottom']}
        role="dialog"
        tabIndex={-1}
        aria-modal
        aria-label={text.title}
        style={styles.drawer}
      >
        <Button.Secondary isSquare aria-label={t('close')} onPress={actions.handleClose} style={styles.close}>
          <Icon name="close" />
        </Button.Secondary>
        <Avatar.Icon color="info" icon={<Icon name="info" color="aqua" intensity="700" />} />
        <Text.Title variant="section">{text.title}</Text.Title>
        <Text.Body variant="large" intensity="600">
          {text.body}
        </Text.Body>
        <View style={styles.actions}>
          <Button.Secondary isFullWidth onPress={actions.handleViewCredits}>
            {text.ctaSecondary}
          </Button.Secondary>
          <Button.Primary isFullWidth onPress={actions.handleClose}>
            {text.ctaPrimary}
          </Button.Primary>
        </View>
      </SafeAreaView>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  scrim: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(54, 65, 83, 0.8)' },
  drawer: {
    gap: theme.Spacing12,
    padding: theme.Spacing24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: colors.neutral[50],
    outlineColor: 'transparent',
  },
  close: { alignSelf: 'flex-end' },
  actions: { gap: theme.Spacing12, paddingVertical: theme.Spacing12 },
}))
