import { BreBKeyType } from '@kuvo/shared-bff-util-documents'
import { ErrorToast, ToastsContext, ToastVariant, useToastsAbove } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { FeatureModuleCashFlowCashOutRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Step } from '../components/Step'
import { useCashOutContext, useCashOutForm } from '../flow/CashOutProvider'
import { nobody } from '../flow/cashOutForm'

const KeyTypeName = {
  [BreBKeyType.Alphanumeric]: 'alphabetic',
  [BreBKeyType.Mail]: 'mail',
  [BreBKeyType.Phone]: 'phone',
  [BreBKeyType.Identification]: 'identification',
  [BreBKeyType.MerchantCode]: 'merchant-code',
} as const

function useKeyConfirmation() {
  const { t } = useTranslation('feature-module-cash-out', {
    keyPrefix: 'cash-out.screens.bre-b-confirmation.same-account-error',
  })
  const { account, events, breBSource } = useCashOutContext()
  const destinationAccount = useCashOutForm().getValues('destinationAccount') ?? nobody
  const { showToast, removeToast } = use(ToastsContext)
  const navigation = useKuvoNavigation()

  function refuseOwnAccount() {
    const id = `same-account-error-${crypto.randomUUID()}`
    const message = <ErrorToast title={t('title')} description={t('description')} onClose={() => removeToast(id)} />
    showToast({ id, variant: ToastVariant.error, message })
  }
  return {
    destinationAccount,
    handleContinue() {
      if (destinationAccount.number === account.accountNumber) return refuseOwnAccount()
      events.SELECT_DEPOSITS_ACCOUNT_BREB_RESOLVE_KEY_RECIPIENT_RESULT({
        selected: 'continue',
        keyType: destinationAccount.breBKeyType,
        receiverBank: destinationAccount.financialInstitution,
        origin: breBSource,
      })
      navigation.navigate(Routes.CASH_OUT_AMOUNT_SELECTION)
    },
    openExitModal: () => navigation.navigate(Routes.CASH_OUT_CLOSE_FLOW),
  }
}

/** Whose key it is: seen before anybody types an amount. */
export function KeyConfirmation() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.bre-b-confirmation' })
  const { destinationAccount, handleContinue, openExitModal } = useKeyConfirmation()
  const { holder, financialInstitution, breBKey, breBKeyType } = destinationAccount
  const keepToastsClear = useToastsAbove()
  return (
    <Step
      question={t('title')}
      footer={
        <View onLayout={keepToastsClear} style={{ gap: 12 }}>
          <Button.Secondary isFullWidth onPress={openExitModal}>
            {t('button.cancel')}
          </Button.Secondary>
          <Button.Primary isFullWidth onPress={handleContinue}>
            {t('button.continue')}
          </Button.Primary>
        </View>
      }
    >
      <Text.Title variant="subsection" intensity="weak">
        {t('subtitle')}
      </Text.Title>
      <View style={{ gap: 8 }}>
        <Text.Title variant="screen">{holder.name}</Text.Title>
        {financialInstitution ? <Text.Body variant="large">{financialInstitution}</Text.Body> : null}
        {breBKeyType && <Text.Body variant="large">{t(`Key-type.${KeyTypeName[breBKeyType]}`)}</Text.Body>}
        <Text.Body variant="large">{breBKey}</Text.Body>
      </View>
    </Step>
  )
}
