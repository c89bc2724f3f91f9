/*
 * Builds four variants of the terms sentence from one factory, given a text, an event, a text
 * component and an alignment. Each variant reports its event when it appears and opens its two
 * links outside the app.
 */
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { Text } from '@kuvo/ui-kit'
import { openURLExternally } from '@kuvo/utils'
import { useEffect } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import type { MONITOR_EVENTS } from '../analytics'
import { POLICY_LINKS } from './POLICY_LINKS'

/**
 * Texts and events are limited to known keys, so a misspelt one fails at type checking.
 */
type Notice = {
  textKey: 'terms-and-conditions' | 'terms-and-conditions-bank'
  event: keyof typeof MONITOR_EVENTS
  /** The sentence and its links are set in the same size. */
  Words: typeof Text.Legal | typeof Text.Body
  align: 'left' | 'center'
}

/** One sentence with a link to the terms and one to the privacy policy. */
function noticeWith({ textKey, event, Words, align }: Notice) {
  return function TermsAndConditions() {
    const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'start-screen.account-creation' })
    // Runs once for each mount, not for each render. The event is fixed when the variant is built,
    // so the empty list can't leave an old one behind.
    useEffect(() => {
      AppSessionMonitor.track(event)
    }, [])
    // Words is spelt with a capital because JSX would take a lower-case name for a built-in
    // element.
    const linkTo = (page: keyof typeof POLICY_LINKS) => (
      <Words
        key={page}
        intensity="strong"
        role="link"
        onPress={() => void openURLExternally(POLICY_LINKS[page])}
        style={styles.link}
      />
    )
    // The terms come first and the privacy policy second; Trans matches them to tags 0 and 1, so
    // both translations must keep that numbering.
    return (
      <Words align={align} intensity="weak">
        <Trans t={t} i18nKey={textKey} components={[linkTo('kuvoTermsLinks'), linkTo('privacyPolicy')]} />
      </Words>
    )
  }
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } })

/**
 * Each call makes a separate component type, so replacing one variant with another mounts afresh
 * and reports the new event.
 */
export const TermsAndConditionsCf = noticeWith({
  textKey: 'terms-and-conditions-bank',
  event: 'FEATURE_JOURNEY_IDENTITY_TERMS_AND_CONDITIONS_CF',
  Words: Text.Legal,
  align: 'center',
})
export const TermsAndConditionsSas = noticeWith({
  textKey: 'terms-and-conditions',
  event: 'FEATURE_JOURNEY_IDENTITY_TERMS_AND_CONDITIONS_SAS',
  Words: Text.Legal,
  align: 'center',
})
export const TermsAndConditionsCfV2 = noticeWith({
  textKey: 'terms-and-conditions-bank',
  event: 'FEATURE_JOURNEY_IDENTITY_TERMS_AND_CONDITIONS_CF_V2',
  Words: Text.Body,
  align: 'left',
})
export const TermsAndConditionsSasV2 = noticeWith({
  textKey: 'terms-and-conditions',
  event: 'FEATURE_JOURNEY_IDENTITY_TERMS_AND_CONDITIONS_SAS_V2',
  Words: Text.Body,
  align: 'left',
})
