import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

type Variant = 'success' | 'error'

interface ReportResultScreenProps {
  variant: Variant
  onAction: () => void
}

export function ReportResultScreen({ variant, onAction }: ReportResultScreenProps) {
  const styles = useStyles()
  const { icon, title, message, buttonLabel } = useReportResultContent(variant)
  return (
    <View style={styles.screen}>
      <View style={styles.space} />
      <View role="status" style={styles.message}>
        <Icon name={icon.name} color={icon.color} size={48} />
        <Text.Title variant="section" role="heading" align="center">
          {title}
        </Text.Title>
        <Text.Body align="center">{message}</Text.Body>
      </View>
      <Button.Primary isFullWidth onPress={onAction}>
        {buttonLabel}
      </Button.Primary>
    </View>
  )
}

export function useReportResultContent(variant: Variant) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'report-problem' })
  const isSuccess = variant === 'success'
  return {
    icon: isSuccess ? { name: 'success', color: 'success' } : { name: 'error', color: 'danger' },
    title: t(`${variant}.title`),
    message: t(`${variant}.message`),
    buttonLabel: t(isSuccess ? 'buttons.finish' : 'buttons.close'),
  }
}

const useStyles = makeStyles((theme) => ({
  screen: { gap: theme.Spacing32 },
  space: { flexGrow: 1, minHeight: theme.Spacing24 },
  message: { alignItems: 'center', gap: theme.Spacing8 },
}))
