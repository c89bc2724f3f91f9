import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { useDepositsAccount } from '@kuvo/shared-state'
import { Installation } from '@kuvo/util-environment'
import { FeatureModuleCashFlowCashInRoutes as Routes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { Hooks } from '../../data/Hooks'
import { type DepositOrder, type PseDeposit, SameDepositError } from '../../data/useInitiatePseDeposit'
import { useCashInContext } from '../../flow/CashInContext'
import {
  documentCompanyTypeData,
  documentPersonTypeData,
  PSE_RETURN_CODE_TO_TRANSACTION_NODE_STATUS_MAP,
  SESSION_MONITOR_MODULE_NAME,
  SessionMonitorEvent,
} from '../../flow/constants'

const documentTypes = [...documentPersonTypeData, ...documentCompanyTypeData]

export function useCashInConfirmation() {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.confirmation' })
  const { form, setTransactionId, setPseReturnCode } = useCashInContext()
  const values = form.getValues()
  const { accountId, account } = useDepositsAccount()
  const banks = Hooks.useGetPseBanks().data
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const sheet = useRef<BottomSheetModal>(null)
  const start = Hooks.useInitiatePseDeposit({ onSuccess: goOn, onError })
  const same = start.error instanceof SameDepositError ? start.error : undefined

  function goOn({ transactionId, status, pseRedirectUrl }: PseDeposit) {
    if (!isInSight()) return
    const refusal = PSE_RETURN_CODE_TO_TRANSACTION_NODE_STATUS_MAP[status]
    setTransactionId(transactionId)
    // It ends with its own deposit.
    setPseReturnCode(refusal)
    const next = refusal
      ? Routes.CASH_IN_FEEDBACK
      : pseRedirectUrl
        ? Routes.CASH_IN_PSE_EMBEDDED
        : Routes.CASH_IN_LOADING
    // Named for whoever asks what became of open deposits: these screens tell it themselves.
    navigation.navigate(next, { reference: transactionId })
  }

  function onError(error: Error) {
    if (error instanceof SameDepositError) {
      if (isInSight()) sheet.current?.present()
      return
    }
    const tags = { module: SESSION_MONITOR_MODULE_NAME, action: SessionMonitorEvent.CASH_IN_CONFIRMATION }
    AppSessionMonitor.captureException(error, { tags })
  }

  const documentType = documentTypes.find(({ value }) => value === values.identificationType)?.label ?? ''
  return {
    values,
    text: {
      title: t('title'),
      subtitle: banks?.find(({ value }) => value === values.selectedBankId)?.label ?? '',
      actions: { cancel: t('actions.cancel'), confirm: t('actions.confirm') },
    },
    summaryListItems: [
      {
        title: t('payer.title'),
        items: [
          { label: t('payer.document'), value: `${documentType} ${values.identificationNumber}`.trim() },
          { label: t('payer.email'), value: values.email },
        ],
      },
      {
        title: t('destination.title'),
        items: [
          {
            label: t('destination.account'),
            value: t('destination.ending', { ending: account.accountNumber.slice(-4) }),
          },
        ],
      },
    ],
    isPending: start.isPending,
    failure: start.isError && !same && t('failed'),
    /** An earlier deposit of the same kind that its person has to hear of. */
    same: { ref: sheet, hasArrived: same?.hasArrived ?? false },
    handleCancel: () => navigation.navigate(Routes.CASH_IN_CLOSE_FLOW),
    handleConfirm: (choice?: DepositOrder['choice']) =>
      start.mutate({
        choice,
        input: {
          accountId,
          amount: values.amount,
          bankCode: values.selectedBankId,
          email: values.email,
          userType: values.userType,
          identificationType: values.identificationType,
          identificationNumber: values.identificationNumber,
          redirectUrl: Installation.PSE_CALLBACK_URL,
        },
      }),
  }
}
