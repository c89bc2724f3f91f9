import { FormField } from '@kuvo/ui-components'
import { BottomSheetInput, Button, Checkbox, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useWatch } from 'react-hook-form'
import { View } from 'react-native'
import { ReportProblemHeader } from './ReportProblemHeader'
import type { StepProps } from './reportForm'
import type { ReportProblemStep } from './transformReportData'

type Field = (typeof ReportProblemStep)[keyof typeof ReportProblemStep]

interface CommentStepProps extends StepProps {
  title: string
  subtitle: string
  placeholder: string
  buttonText: string
  fieldName: Exclude<Field, 'issueType' | 'competitorPrice'>
  /** The button waits until all of it is there. */
  disabledButton?: boolean
  /** What is to be confirmed before. */
  checkboxLabel?: string
}

export function CommentStep({
  form,
  goToNext,
  goToPrevious,
  onCloseModal,
  title,
  subtitle,
  placeholder,
  buttonText,
  fieldName,
  disabledButton = false,
  checkboxLabel,
}: CommentStepProps) {
  const styles = useStyles()
  const [isConfirmed, setConfirmed] = useState(false)
  const { isBusy, run } = useBusy(goToNext)
  const text = useWatch({ control: form.control, name: fieldName })
  const isComplete = Boolean(text?.trim()) && (!checkboxLabel || isConfirmed)
  return (
    <View style={styles.step}>
      <ReportProblemHeader title={title} subtitle={subtitle} onClose={onCloseModal} onBack={goToPrevious} />
      <FormField control={form.control} name={fieldName} label={placeholder}>
        {({ onValueChange, value, ...field }) => (
          <BottomSheetInput
            {...field}
            multiline
            numberOfLines={4}
            maxLength={1000}
            value={value ?? ''}
            onChangeText={onValueChange}
          />
        )}
      </FormField>
      {checkboxLabel && (
        <Checkbox value={isConfirmed} onValueChange={setConfirmed}>
          <Text.Body style={styles.label}>{checkboxLabel}</Text.Body>
        </Checkbox>
      )}
      <Button.Primary isFullWidth isLoading={isBusy} disabled={disabledButton && !isComplete} onPress={run}>
        {buttonText}
      </Button.Primary>
    </View>
  )
}

/** The last step's button sends the report. */
export function useBusy(goToNext: () => Promise<void>) {
  const [isBusy, setBusy] = useState(false)
  const run = async () => {
    setBusy(true)
    await goToNext()
    setBusy(false)
  }
  return { isBusy, run }
}

const useStyles = makeStyles((theme) => ({ step: { gap: theme.Spacing16 }, label: { flex: 1 } }))
