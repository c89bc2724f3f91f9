import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { Text } from '@kuvo/ui-kit'
import { openURLExternally } from '@kuvo/utils'
import { type ComponentType, type ReactNode, useEffect } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import type { MONITOR_EVENTS } from '../analytics'
import { POLICY_LINKS } from './POLICY_LINKS'

type Notice = {
  textKey: 'terms-and-conditions' | 'terms-and-conditions-bank'
  event: keyof typeof MONITOR_EVENTS
  Words: ComponentType<{ children: ReactNode }>
}

/** One sentence with a link to the terms and one to the privacy policy. */
function noticeWith({ textKey, event, Words }: Notice) {
  return function TermsAndConditions() {
    const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'start-screen.account-creation' })
    useEffect(() => {
      AppSessionMonitor.track(event)
    }, [])
    return (
      <Words>
        <Trans
          t={t}
          i18nKey={textKey}
          components={[
            <LegalLink key="terms" address="kuvoTermsLinks" />,
            <LegalLink key="privacy" address="privacyPolicy" />,
          ]}
        />
      </Words>
    )
  }
}

function LegalLink({ address, children }: { address: keyof typeof POLICY_LINKS; children?: ReactNode }) {
  return (
    <Text.Legal underlined intensity="strong" role="link" onPress={() => void openURLExternally(POLICY_LINKS[address])}>
      {children}
    </Text.Legal>
  )
}

const Centered = ({ children }: { children: ReactNode }) => (
  <Text.Legal align="center" intensity="weak">
    {children}
  </Text.Legal>
)
const InSheet = ({ children }: { children: ReactNode }) => <Text.Body intensity="weak">{children}</Text.Body>

export const TermsAndConditionsCf = noticeWith({
  textKey: 'terms-and-conditions-bank',
  event: 'FEATURE_JOURNEY_IDENTITY_TERMS_AND_CONDITIONS_CF',
  Words: Centered,
})
export const TermsAndConditionsSas = noticeWith({
  textKey: 'terms-and-conditions',
  event: 'FEATURE_JOURNEY_IDENTITY_TERMS_AND_CONDITIONS_SAS',
  Words: Centered,
})
export const TermsAndConditionsCfV2 = noticeWith({
  textKey: 'terms-and-conditions-bank',
  event: 'FEATURE_JOURNEY_IDENTITY_TERMS_AND_CONDITIONS_CF_V2',
  Words: InSheet,
})
export const TermsAndConditionsSasV2 = noticeWith({
  textKey: 'terms-and-conditions',
  event: 'FEATURE_JOURNEY_IDENTITY_TERMS_AND_CONDITIONS_SAS_V2',
  Words: InSheet,
})
