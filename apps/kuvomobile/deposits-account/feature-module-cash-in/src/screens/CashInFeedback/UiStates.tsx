import { TransactionSections } from '@kuvo/deposits-ui-components'
import { Button, IconName } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { CashInModuleComponents } from '../../components/CashInModuleComponents'
import type { useCashInFeedback } from './useCashInFeedback'

const { TransactionFeedback } = CashInModuleComponents

type Feedback = ReturnType<typeof useCashInFeedback>

const useTexts = () => useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.status' })

const Details = ({ data }: Pick<Feedback, 'data'>) => <TransactionSections sections={data?.section} />

export const Fragments = { Details }

function SupportButton({ handleContactSupport }: Pick<Feedback, 'handleContactSupport'>) {
  const { t } = useTexts()
  return (
    <Button.Secondary isFullWidth onPress={handleContactSupport}>
      {t('actions.support')}
    </Button.Secondary>
  )
}

function ExitButton({ handleExit }: Pick<Feedback, 'handleExit'>) {
  const { t } = useTexts()
  return (
    <Button.Primary isFullWidth onPress={handleExit}>
      {t('actions.close')}
    </Button.Primary>
  )
}

function Succeed({ data, transaction, viewShotRef, handleDetails, handleExit }: Feedback) {
  const { t } = useTexts()
  return (
    <>
      <TransactionFeedback cover="arrived" viewShotRef={viewShotRef}>
        <TransactionFeedback.Header
          icon={IconName.Check}
          color="success"
          title={t('type.succeed.title')}
          amount={transaction?.amount.formatted}
        />
        <Fragments.Details data={data} />
      </TransactionFeedback>
      <TransactionFeedback.Footer>
        <Button.Primary isFullWidth onPress={handleDetails}>
          {t('actions.details')}
        </Button.Primary>
        <Button.Secondary isFullWidth onPress={handleExit}>
          {t('actions.close')}
        </Button.Secondary>
      </TransactionFeedback.Footer>
    </>
  )
}

function Pending({ data, handleDetails, handleExit }: Feedback) {
  const { t } = useTexts()
  return (
    <>
      <TransactionFeedback cover="on-its-way">
        <TransactionFeedback.Header
          icon={IconName.ClockCounterClockwise}
          color="warning"
          title={t('type.pending.title')}
          description={t('type.pending.description')}
        />
        <Fragments.Details data={data} />
      </TransactionFeedback>
      <TransactionFeedback.Footer>
        <ExitButton handleExit={handleExit} />
        <Button.Secondary isFullWidth onPress={handleDetails}>
          {t('actions.details')}
        </Button.Secondary>
      </TransactionFeedback.Footer>
    </>
  )
}

const noMoney = (icon: IconName, color: 'warning' | 'danger', type: string) =>
  function NoMoney({ data, handleContactSupport, handleExit }: Feedback) {
    const { t } = useTexts()
    return (
      <>
        <TransactionFeedback>
          <TransactionFeedback.Header
            icon={icon}
            color={color}
            title={t(`type.${type}.title`)}
            description={t(`type.${type}.description`)}
          />
          <Fragments.Details data={data} />
        </TransactionFeedback>
        <TransactionFeedback.Footer>
          <SupportButton handleContactSupport={handleContactSupport} />
          <ExitButton handleExit={handleExit} />
        </TransactionFeedback.Footer>
      </>
    )
  }

export const UiStates = {
  Succeed,
  Failed: noMoney(IconName.Warning, 'warning', 'failed'),
  Pending,
  Rejected: noMoney(IconName.Close, 'danger', 'rejected'),
  RejectedPseDepositInAmountLimitExceeded: noMoney(
    IconName.Close,
    'danger',
    'rejected-pse-deposit-in-amount-limit-exceeded',
  ),
  Refunded: noMoney(IconName.Warning, 'warning', 'refunded'),
}
