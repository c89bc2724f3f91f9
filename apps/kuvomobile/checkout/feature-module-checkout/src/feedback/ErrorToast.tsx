import { Touchable } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useAnnouncement } from './useAnnouncement'

interface ErrorToastProps {
  title: string
  description: string
  /** Closes the toast. */
  onPress?: () => void
}

/** What failed, as the message of a toast. */
export function ErrorToast({ title, description, onPress }: ErrorToastProps) {
  const styles = useStyles()
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.toasts' })
  useAnnouncement(`${title}. ${description}`)
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text.Title variant="group">{title}</Text.Title>
        <Text.Body numberOfLines={2}>{description}</Text.Body>
      </View>
      {onPress && (
        <Touchable aria-label={t('close')} onPress={onPress}>
          <Icon name={IconName.Close} color="danger" size={24} />
        </Touchable>
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing16 },
  texts: { flexShrink: 1, gap: theme.Spacing4 },
}))
