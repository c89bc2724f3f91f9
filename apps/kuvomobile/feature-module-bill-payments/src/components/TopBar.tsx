import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface TopBarProps {
  title?: string
  onBack?: () => void
  onClose?: () => void
}

/** Its buttons are blue, other than those of the shared header. */
export function TopBar({ title, onBack, onClose }: TopBarProps) {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'components.top-bar' })
  const styles = useStyles()
  return (
    <View style={styles.bar}>
      <View style={styles.side}>{onBack && <BarButton icon={IconName.Left} label={t('back')} onPress={onBack} />}</View>
      <View style={styles.title}>
        {title ? (
          <Text.Title accessibilityRole="header" align="center">
            {title}
          </Text.Title>
        ) : null}
      </View>
      <View style={styles.side}>
        {onClose && <BarButton icon={IconName.Close} label={t('close')} onPress={onClose} />}
      </View>
    </View>
  )
}

interface BarButtonProps {
  icon: IconName
  label: string
  onPress: () => void
}

function BarButton({ icon, label, onPress }: BarButtonProps) {
  return (
    <Touchable aria-label={label} hitSlop={12} onPress={() => onPress()}>
      <Icon name={icon} size={24} color="kuvo" intensity="700" />
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 64, paddingHorizontal: theme.Spacing24 },
  side: { width: 24 },
  title: { flex: 1 },
}))
