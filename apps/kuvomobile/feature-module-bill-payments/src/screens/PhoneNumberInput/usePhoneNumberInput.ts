import { valibotResolver } from '@hookform/resolvers/valibot'
import { FeatureModuleBillPaymentsRoutes as Routes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { check, object, pipe, string, transform } from 'valibot'
import { isPhoneNumber, toPhoneNumber } from './phoneNumber'

interface PhoneNumberParams {
  companyCode: string
  companyName: string
  companyLogo?: string | null
  identifierName?: string
  minLength?: number
  maxLength?: number
}

export function usePhoneNumberInput() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.phone-number-input' })
  const { params } = useKuvoRoute<PhoneNumberParams>()
  const navigation = useKuvoNavigation()
  const phoneNumber = pipe(
    string(),
    transform(toPhoneNumber),
    check((number) => isPhoneNumber(number, params), t('wrong')),
  )
  const form = useForm({
    mode: 'onTouched',
    defaultValues: { phoneNumber: '' },
    resolver: valibotResolver(object({ phoneNumber })),
  })
  return {
    form,
    params,
    actions: {
      handleContinue: form.handleSubmit(({ phoneNumber }) => {
        const { companyCode, companyName } = params
        navigation.navigate(Routes.PRODUCT_CATALOG, { companyCode, companyName, identifierValue: phoneNumber })
      }),
      handleGoBack: () => navigation.goBack(),
      handleClose: () => navigation.navigate(Routes.TELEPHONY_HUB),
    },
  }
}
