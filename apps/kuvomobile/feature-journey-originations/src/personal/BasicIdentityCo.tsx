/*
 * Asks for an expedition date and a first surname, checks both on the phone and sends them in one
 * mutation. The form holds the typed values, the resolver decides whether they may go, and
 * FormStage shows how the sending went.
 */
import { valibotResolver } from '@hookform/resolvers/valibot'
import { DateInput, FormField, InfoCard } from '@kuvo/ui-components'
import { isValidDate } from '@kuvo/util-dates'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import * as v from 'valibot'
import { FormStage } from '../layout/FormStage'
import { dateSchema, noDate } from './dates'
import { useBasicIdentity } from './usePersonalStages'

/**
 * The messages come in as arguments because they are translated inside the component. The name is
 * trimmed before it is measured: ' L ' becomes 'L' and fails the minimum of 2, while ' Li ' passes
 * and is sent as 'Li'.
 */
const schema = (wrongDate: string, missingName: string) =>
  v.object({
    expeditionDate: v.pipe(dateSchema(wrongDate), v.check(isValidDate, wrongDate)),
    firstLastName: v.pipe(v.string(), v.trim(), v.minLength(2, missingName)),
  })

/** For somebody of whom the rest is known from before. */
export function BasicIdentityCo() {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'basic-identity' })
  const form = useForm({
    defaultValues: { expeditionDate: noDate, firstLastName: '' },
    resolver: valibotResolver(schema(t('dates.error'), t('surname.error'))),
  })
  const sending = useBasicIdentity()
  return (
    <FormStage
      title={t('title')}
      description={t('description')}
      sending={sending}
      turnedDown={t('turned-down')}
      onSubmit={form.handleSubmit((identity) => sending.mutate(identity))}
    >
      <FormField control={form.control} name="expeditionDate" label={t('date')}>
        {(field) => <DateInput {...field} />}
      </FormField>
      <FormField
        control={form.control}
        name="firstLastName"
        label={t('surname.label')}
        autoCapitalize="words"
        autoComplete="family-name"
        returnKeyType="done"
      />
      <InfoCard iconName="user" description={t('whose')} />
    </FormStage>
  )
}
