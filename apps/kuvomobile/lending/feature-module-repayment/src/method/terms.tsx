import { lendingCacheKeys } from '@kuvo/shared-query-cache-keys'
import { openURLExternally } from '@kuvo/utils'
import { useQuery } from '@tanstack/react-query'
import { Trans, useTranslation } from 'react-i18next'
import { useWompiNequiConfig } from '../nequi/data/wallet'
import { RepaymentStepWizardLink, RepaymentStepWizardMessageLink } from '../wizard/StepWizard'

/** The address of the payment gateway's terms, once it is known. */
export function useAcceptanceAddress() {
  const { getWompiNequiConfig } = useWompiNequiConfig()
  const { data } = useQuery({ queryKey: lendingCacheKeys.paymentTerms.all(), queryFn: getWompiNequiConfig })
  return data?.presignedAcceptance.permalink
}

/** Its marked words are a link only while there is an address behind them. */
const termsLine = (i18nKey: string) =>
  function TermsLine() {
    const { t } = useTranslation('feature-module-lending')
    const address = useAcceptanceAddress()
    return (
      <RepaymentStepWizardMessageLink>
        <Trans
          t={t}
          i18nKey={i18nKey}
          components={[
            address ? (
              <RepaymentStepWizardLink key="link" onPress={() => openURLExternally(address)} />
            ) : (
              // biome-ignore lint/complexity/noUselessFragments: the words alone
              <></>
            ),
          ]}
        />
      </RepaymentStepWizardMessageLink>
    )
  }

export const RepaymentPSETermsAndConditions = termsLine('repayment.pse-form.terms-and-conditions')
export const RepaymentCorresponsalTermsAndConditions = termsLine(
  'repayment.method-selection.options.corresponsal.terms-and-conditions',
)
