import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type FieldPath, useWatch } from 'react-hook-form'
import { View } from 'react-native'
import { ReportProblemHeader } from './ReportProblemHeader'
import type { Report, StepProps } from './reportForm'

interface SingleSelectionStepProps {
  title: string
  subtitle: string
  options: { label: string; value: string }[]
  form: StepProps['form']
  fieldName: FieldPath<Report>
  onClose: () => void
  onBack?: () => void
  onOptionSelect?: () => void
}

/** One tap chooses and goes on. */
export function SingleSelectionStep({
  title,
  subtitle,
  options,
  form,
  fieldName,
  onClose,
  onBack,
  onOptionSelect,
}: SingleSelectionStepProps) {
  const styles = useStyles()
  const chosen = useWatch({ control: form.control, name: fieldName })
  const { error } = form.getFieldState(fieldName, form.formState)
  return (
    <View>
      <ReportProblemHeader title={title} subtitle={subtitle} onClose={onClose} onBack={onBack} />
      {options.map(({ label, value }) => {
        const isChosen = value === chosen
        const choose = () => {
          form.setValue(fieldName, value as Report[typeof fieldName])
          onOptionSelect?.()
        }
        return (
          <Touchable key={value} aria-selected={isChosen} onPress={choose} style={styles.row}>
            <Text.Title variant="body" color={isChosen ? 'interactive' : 'neutral'} style={styles.label}>
              {label}
            </Text.Title>
            <Icon name="right" size={20} color={isChosen ? 'interactive' : 'neutral'} />
          </Touchable>
        )
      })}
      {error?.message ? (
        <Text.Body color="danger" role="alert">
          {error.message}
        </Text.Body>
      ) : null}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing16,
    minHeight: 56,
    borderBottomWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
  },
  label: { flexShrink: 1 },
}))
