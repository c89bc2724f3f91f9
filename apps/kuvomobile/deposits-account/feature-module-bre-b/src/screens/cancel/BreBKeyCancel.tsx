import { BottomSheetInput, RadioButton, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Controller, useFormState, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { KeyChangeSheet } from '../../zone/KeyChangeSheet'
import {
  BreBKeyCancelProvider,
  CANCEL_REASON_OPTIONS,
  OTHER_REASON_KEY,
  useBreBKeyCancelContext,
} from './BreBKeyCancelContext'

/** Gives a key up, for one reason or another. */
export const BreBKeyCancel = () => (
  <BreBKeyCancelProvider>
    <Content />
  </BreBKeyCancelProvider>
)

function Content() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-key-cancel' })
  const { form, ...sheet } = useBreBKeyCancelContext()
  const { isValid } = useFormState({ control: form.control })
  return <KeyChangeSheet sheet={sheet} t={t} form={<Reasons />} isIncomplete={!isValid} />
}

function Reasons() {
  const { t } = useTranslation('feature-module-bre-b', {
    keyPrefix: 'bre-b-zone.bre-b-key-cancel.confirmation.cancel-reasons',
  })
  const { form, statuses } = useBreBKeyCancelContext()
  const { control } = form
  const reason = useWatch({ control, name: 'reason' })
  const styles = useStyles()
  return (
    <>
      <View role="radiogroup" aria-label={t('label')} style={styles.reasons}>
        {CANCEL_REASON_OPTIONS.map(({ key, labelKey }) => (
          <RadioButton
            key={key}
            value={key}
            checked={reason === key}
            disabled={statuses.isPending}
            onValueChange={(value) => form.setValue('reason', value, { shouldValidate: true })}
            aria-label={t(labelKey)}
          >
            <Text.Body variant="large">{t(labelKey)}</Text.Body>
          </RadioButton>
        ))}
      </View>
      {reason === OTHER_REASON_KEY && (
        <Controller
          control={control}
          name="otherReason"
          render={({ field: { onChange, ...field } }) => (
            <BottomSheetInput
              {...field}
              autoFocus
              readOnly={statuses.isPending}
              label={t('other-reason-label')}
              aria-label={t('other-reason-label')}
              placeholder={t('other-reason-placeholder')}
              onChangeText={onChange}
              returnKeyType="done"
            />
          )}
        />
      )}
    </>
  )
}

const useStyles = makeStyles((theme) => ({ reasons: { gap: theme.Spacing16 } }))
