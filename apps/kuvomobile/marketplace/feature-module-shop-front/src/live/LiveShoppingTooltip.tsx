import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface LiveShoppingTooltipProps {
  title: string
  description: string
  onClose: () => void
}

/** Explains what lies below it. */
export function LiveShoppingTooltip({ title, description, onClose }: LiveShoppingTooltipProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'live-shopping.tooltip' })
  const styles = useStyles()
  return (
    <View style={styles.place}>
      <View style={styles.card}>
        <View style={styles.texts}>
          <Text.Title variant="group" color="neutral" intensity="50">
            {title}
          </Text.Title>
          <Text.Legal color="neutral" intensity="50">
            {description}
          </Text.Legal>
        </View>
        <Touchable
          testID="live-shopping-tooltip-close-button"
          aria-label={t('close')}
          activeOpacity={0.8}
          onPress={onClose}
        >
          <Icon name="close" size={24} color="neutral" intensity="50" />
        </Touchable>
      </View>
      <View style={styles.pointer}>
        <View style={styles.line} />
        <View style={styles.dot} />
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  place: { alignItems: 'center' },
  card: {
    flexDirection: 'row',
    width: 258,
    gap: theme.Spacing4,
    paddingTop: theme.Spacing8,
    paddingRight: theme.Spacing8,
    paddingBottom: theme.Spacing16,
    paddingLeft: theme.Spacing16,
    borderRadius: 12,
    backgroundColor: theme.ColorBackgroundInvertDefault,
  },
  texts: { width: 202, gap: theme.Spacing8, marginTop: theme.Spacing8 },
  pointer: { width: 20, height: 44, alignItems: 'center', marginBottom: theme.Spacing4 },
  line: { flex: 1, width: 2, backgroundColor: theme.ColorBackgroundInvertDefault },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: theme.ColorBackgroundInvertDefault },
}))
