import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface ReportProblemHeaderProps {
  title: string
  subtitle: string
  onClose: () => void
  onBack?: () => void
}

export function ReportProblemHeader({ title, subtitle, onClose, onBack }: ReportProblemHeaderProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'report-problem.buttons' })
  const styles = useStyles()
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View>
          {onBack && (
            <Touchable aria-label={t('back')} onPress={onBack} style={styles.button}>
              <Icon name="left" color="interactive" />
            </Touchable>
          )}
        </View>
        <Touchable aria-label={t('leave')} onPress={onClose} style={styles.button}>
          <Icon name="close" color="interactive" />
        </Touchable>
      </View>
      <Text.Title variant="section" role="heading">
        {title}
      </Text.Title>
      <Text.Body>{subtitle}</Text.Body>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  header: { gap: theme.Spacing8, marginBottom: theme.Spacing16 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: theme.Size40, height: theme.Size40, alignItems: 'center', justifyContent: 'center' },
}))
