import { ampli } from '@kuvo/data-access-analytics'
import { failureOf } from '@kuvo/data-access-graphql'
import {
  AbandonQuestionnaire,
  getPurchaseCardValues,
  LoanConfirmationAbandonReason,
  LoanSelectionAbandonReason,
  MerchantPurchaseCard,
  OrchestratorStepName,
  StepProblems,
  type StepProps,
  StepUnread,
  useAbandonQuestionnaire,
  useOrchestratorSheet,
  withStepFeedback,
} from '@kuvo/shared-feature-orchestrator-flow'
import { Amount } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { LoanConfirmation } from './LoanConfirmation'
import { LoanSelection } from './LoanSelection'
import { ContentWrapper, ScrollWrapper } from './layout'
import { PaymentMethodSection } from './PaymentMethodSection'
import type { LoanFields, LoanProposal } from './types'
import { useLoanProposalFeedbackMap } from './useLoanProposalFeedbackMap'
import { useSubmitLoanProposal } from './useSubmitLoanProposal'

const namespace = 'feature-module-originations-loan-proposal'

function Stage({ payload }: StepProps<LoanFields>) {
  const { requestedAmount, loanProposals } = payload
  if (typeof requestedAmount === 'number' && loanProposals)
    return <Proposals payload={payload} requestedAmount={requestedAmount} />
  // Nobody borrows what isn't named.
  return (
    <>
      <StepUnread />
      <Leaving isConfirming={false} />
    </>
  )
}

type ProposalsProps = Pick<StepProps<LoanFields>, 'payload'> & { requestedAmount: number }

/** In how many instalments somebody pays a purchase: first the choice, then the whole loan to confirm. */
function Proposals({ payload, requestedAmount }: ProposalsProps) {
  const { t } = useTranslation(namespace)
  const { paymentMethodsCount, showEarlierStep } = useOrchestratorSheet()
  const { applicationId = '', paymentMethodId = '', discount } = payload
  // Nobody chooses a plan without knowing what each instalment costs.
  const loanProposals = (payload.loanProposals ?? []).filter(({ installmentAmount }) => installmentAmount > 0)
  const { submitLoanProposalMutation, submitLoanProposal, isLoading, error } = useSubmitLoanProposal({ applicationId })
  const [chosen, setChosen] = useState<LoanProposal>()
  const [hasChosen, setHasChosen] = useState(false)
  // The server may announce the plans anew, with other figures or without the chosen one.
  const confirmed = hasChosen ? loanProposals.find(({ id }) => id === chosen?.id) : undefined
  const isConfirming = confirmed !== undefined

  function choose(proposal: LoanProposal) {
    if (isLoading) return
    setChosen(proposal)
    ampli.selectLoanProposal({ term: proposal.term, status: 'SELECTED' })
    submitLoanProposal(
      { loanProposalId: proposal.id, status: 'SELECTED' },
      { onSuccess: () => setHasChosen(true), onError: () => setChosen(undefined) },
    )
  }
  function chooseAgain() {
    setHasChosen(false)
    setChosen(undefined)
    submitLoanProposalMutation.reset()
  }

  const paymentMethodWith = (canChange: boolean) => (
    <PaymentMethodSection
      label={t('payment-method.label')}
      value={t(`payment-method.${paymentMethodId === 'BNPL_ZUVERI' ? 'BNPL_ZUVERI' : 'BNPL_CUPO'}`)}
      actionLabel={t('payment-method.change')}
      showAction={canChange && paymentMethodsCount > 1}
      onAction={() => showEarlierStep([OrchestratorStepName.SELECT_PAYMENT_METHOD])}
    />
  )
  const merchantSlug = payload.flowStepMetadata?.merchantSlug ?? ''
  const card = getPurchaseCardValues(discount, requestedAmount)

  return (
    <>
      {confirmed ? (
        <LoanConfirmation
          applicationId={applicationId}
          proposal={confirmed}
          requestedAmount={requestedAmount}
          paymentMethodWith={paymentMethodWith}
          onBack={chooseAgain}
        />
      ) : (
        <ScrollWrapper scrollable>
          <ContentWrapper>
            <View>
              <Text.Body variant="large" intensity="600">
                {t('purchase')}
              </Text.Body>
              <Amount value={requestedAmount} />
            </View>
            {discount && <MerchantPurchaseCard merchantSlug={merchantSlug} {...card} />}
            <StepProblems failure={!isLoading && error !== null && t('failed', { context: failureOf(error) })} />
            {loanProposals.length > 0 ? (
              <LoanSelection
                loanProposals={loanProposals}
                loanProposalsBenefitExplanationTag={payload.loanProposalsBenefitExplanationTag}
                selectedId={isLoading ? chosen?.id : undefined}
                onOptionSelected={choose}
              />
            ) : (
              <StepUnread />
            )}
            {paymentMethodWith(!isLoading)}
          </ContentWrapper>
        </ScrollWrapper>
      )}
      <Leaving key={String(isConfirming)} isConfirming={isConfirming} />
    </>
  )
}

function Leaving({ isConfirming }: { isConfirming: boolean }) {
  const questionnaire = useAbandonQuestionnaire({
    reasons: isConfirming ? LoanConfirmationAbandonReason : LoanSelectionAbandonReason,
    i18nNamespace: namespace,
    i18nKeyPrefix: 'abandon-questionnaire',
  })
  return (
    <AbandonQuestionnaire
      {...questionnaire}
      onSubmit={(reason) => {
        ampli.selectSubmitAbandonmentQuestionnaire({ reason })
        questionnaire.onSubmit(reason)
      }}
    />
  )
}

export const LoanProposalStage = withStepFeedback(Stage, {
  useFeedbackMap: useLoanProposalFeedbackMap,
  i18nNamespace: namespace,
  i18nKeyPrefix: 'stage-feedback',
  onFeedbackView: (_, status) => ampli.viewScreen({ screenName: 'QUICKPAY_CHECKOUT_FEEDBACK', status }),
})
