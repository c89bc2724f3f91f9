/*
 * Asks for gender and birth date, starting from what the origination context already holds. A
 * valid submit stores the answers there before sending them, and ValidateInformation reads them
 * from the same userInfo. The isAgain flag changes only the description, not the fields or the
 * sending.
 */
import { valibotResolver } from '@hookform/resolvers/valibot'
import { OriginationContext } from '@kuvo/feature-module-originations'
import { DateInput, FormField } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { use } from 'react'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormStage } from '../layout/FormStage'
import { defaultValues, schema } from './personalInformationSchema'
import { RadioPicker } from './RadioPicker'
import { usePersonalInformation } from './usePersonalStages'

interface PersonalInformationStageProps {
  /** They have sent it before, and the phone has forgotten it since. */
  isAgain?: boolean
}

export function PersonalInformationStage({ isAgain = false }: PersonalInformationStageProps) {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'personal-information' })
  const navigation = useKuvoNavigation()
  // Opened to correct what is being reviewed; else nothing lies behind it.
  const hasReview = navigation.getState().index > 0
  const { userInfo, setUserInfo } = use(OriginationContext)
  // Later spreads win, so stored answers replace the defaults: with only gender 'F' stored, the
  // form opens with 'F' and the default birth date. The defaults are taken at the first render;
  // later changes to userInfo don't refill the fields.
  const form = useForm({ defaultValues: { ...defaultValues, ...userInfo }, resolver: valibotResolver(schema(t)) })
  const sending = usePersonalInformation()
  // Merges into userInfo so that other entries, such as expeditionDate, survive.
  const submit = form.handleSubmit((information) => {
    setUserInfo({ ...userInfo, ...information })
    sending.mutate(information)
  })
  return (
    <FormStage
      title={t('title')}
      description={t(isAgain ? 'again' : 'description')}
      sending={sending}
      turnedDown={t('turned-down')}
      onSubmit={submit}
      handleGoBack={hasReview ? navigation.goBack : undefined}
    >
      <RadioPicker
        name="gender"
        form={form}
        label={t('gender.label')}
        options={[
          { value: 'F', child: <Text.Body variant="large">{t('gender.female')}</Text.Body> },
          { value: 'M', child: <Text.Body variant="large">{t('gender.male')}</Text.Body> },
        ]}
      />
      <FormField control={form.control} name="birthDate" label={t('birth-date')} returnKeyType="done">
        {(field) => <DateInput {...field} />}
      </FormField>
    </FormStage>
  )
}
