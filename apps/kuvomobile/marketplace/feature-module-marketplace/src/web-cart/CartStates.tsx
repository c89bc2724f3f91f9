/*
 * Two covers for the web cart: an error message with a button to try again, and a loader. Both lie
 * over whatever their parent draws, so the web page can stay mounted and go on loading beneath
 * them. Neither keeps state of its own: the parent chooses which one shows and decides what
 * onReload does.
 */
import { Avatar, Button, Icon, Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

export function CartErrorState({ onReload }: { onReload: () => void }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'cart.error-state-screen' })
  const styles = useStyles()
  return (
    <View style={[styles.cover, styles.page]}>
      <View style={styles.message}>
        <Avatar.Icon color="danger" icon={<Icon name="warning" color="danger" />} style={styles.circle} />
        <Text.Title variant="section" role="heading">
          {t('title')}
        </Text.Title>
        <Text.Body>{t('message')}</Text.Body>
      </View>
      <Button.Primary isFullWidth onPress={onReload}>
        {t('cta')}
      </Button.Primary>
    </View>
  )
}

export function CartLoadingState() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'cart' })
  const styles = useStyles()
  return (
    <View role="status" aria-busy aria-label={t('loading')} style={[styles.cover, styles.centre]}>
      <Loader size="lg" />
    </View>
  )
}

/**
 * The cover fills its parent but gives it no size, so the parent needs its own, such as flex: 1.
 */
const useStyles = makeStyles((theme) => ({
  cover: { position: 'absolute', inset: 0, zIndex: 1, backgroundColor: theme.ColorBackgroundBaseDefault },
  page: { justifyContent: 'space-between', padding: theme.Spacing24 },
  centre: { alignItems: 'center', justifyContent: 'center' },
  message: { gap: theme.Spacing8 },
  circle: { marginBottom: theme.Spacing16, borderRadius: theme.BorderRadiusRoundFull },
}))
