import { valibotResolver } from '@hookform/resolvers/valibot'
import { Layout } from '@kuvo/ui-components'
import { Form } from '@kuvo/ui-components-mobile'
import { Button } from '@kuvo/ui-kit'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useIsConsentScreenRelease } from '../../consents/useIsConsentScreenRelease'
import { digitsOf, NumberField } from '../../fields/NumberField'
import { DataTreatmentNotice } from '../../legal/DataTreatmentNotice'
import { useAccountCreationContext } from '../journey/AccountCreationContext'
import { useAccountCreation } from '../journey/useAccountCreation'
import { cellphoneSchema } from './cellphoneSchema'

const COUNTRY_CODE = '+57'

/** Address books keep numbers with the country’s code. */
const toCellphone = (text: string) => digitsOf(text.replace(/^\D*57(?=\D*[39](?:\D*\d){9}\D*$)/, ''))

export function AccountCreationCellphoneInput() {
  const { t } = useTranslation('feature-journey-identity')
  const navigation = useKuvoNavigation()
  const { phoneNumber, isLoading, setPhoneNumber } = useAccountCreationContext()
  const { startAccountCreationJourney, handleOnClose } = useAccountCreation()
  const { isConsentScreenRelease } = useIsConsentScreenRelease()
  const { control, handleSubmit } = useForm({
    defaultValues: { countryCode: COUNTRY_CODE, cellphone: phoneNumber.replace(COUNTRY_CODE, '') },
    resolver: valibotResolver(cellphoneSchema(t)),
  })

  const onSubmit = handleSubmit(async ({ countryCode, cellphone }) => {
    if (isLoading) return
    const number = `${countryCode}${cellphone}`
    setPhoneNumber(number)
    await startAccountCreationJourney({ phoneNumber: number })
  })

  return (
    <Layout
      title={t('account-creation-cellphone-input.title')}
      description={t('account-creation-cellphone-input.description')}
      handleGoBack={isConsentScreenRelease ? navigation.goBack : undefined}
      handleOnClose={handleOnClose}
      footer={
        <>
          {/* Whoever came by the consent screens has answered there. */}
          {!isConsentScreenRelease && <DataTreatmentNotice />}
          <Button.Primary isFullWidth isLoading={isLoading} onPress={() => onSubmit()}>
            {t('account-creation-cellphone-input.actions.continue')}
          </Button.Primary>
        </>
      }
    >
      <Form.Root>
        <NumberField
          control={control}
          name="cellphone"
          prefix={COUNTRY_CODE}
          prefixLabel={t('account-creation-cellphone-input.form.country-code.label')}
          label={t('account-creation-cellphone-input.form.cellphone.label')}
          placeholder={t('account-creation-cellphone-input.form.cellphone.placeholder')}
          clean={toCellphone}
          autoFocus
          autoComplete="tel"
          onSubmitEditing={() => onSubmit()}
        />
      </Form.Root>
    </Layout>
  )
}
