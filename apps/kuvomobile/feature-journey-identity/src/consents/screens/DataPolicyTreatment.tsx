/*
 * Asks for the data treatment consent of both companies and moves on only when both are accepted.
 * The ticks live in the shared consent context, so they don't depend on this screen staying
 * mounted; only the memory of a refused attempt is local. Where to go next comes from
 * useLegalConsentScreen and depends on the isRegister route parameter.
 */
import { AuthRoutes } from '@kuvo/feature-module-auth'
import { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { Layout } from '@kuvo/ui-components'
import { Form } from '@kuvo/ui-components-mobile'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { POLICY_LINKS } from '../../legal/POLICY_LINKS'
import { useLegalConsent } from '../LegalConsentContext'
import { Source } from '../types'
import { TreatmentCard } from './TreatmentCard'
import { useLegalConsentScreen } from './useLegalConsentScreen'

/** Each company asks for itself. */
const treatments = [
  { type: 'CF_DATA_TREATMENT', legalEntity: LegalEntity.Cf, textKey: 'cf', uri: POLICY_LINKS.cfPrivacyPolicy },
  { type: 'SAS_DATA_TREATMENT', legalEntity: LegalEntity.Sas, textKey: 'sas', uri: POLICY_LINKS.dataTreatment },
] as const

/** Nobody can have an account whose data we may not use: both companies need a yes. */
export function DataPolicyTreatment() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'data-policy-treatment' })
  const navigation = useKuvoNavigation()
  // Opened without parameters, the screen counts as part of a login.
  const isRegister = useKuvoRoute<{ isRegister?: boolean } | undefined>().params?.isRegister ?? false
  const { getConsent, toggleConsent, setSource } = useLegalConsent()
  const { getDataPolicyFollowUpScreen } = useLegalConsentScreen(isRegister)
  // Set by a press on continue while a consent is missing, and not cleared afterwards. The message
  // also needs isComplete to be false, so it goes away with the second tick and returns if one is
  // taken back.
  const [wasRefused, setWasRefused] = useState(false)
  // Computed from the context on each render: CF accepted and SAS not gives false.
  const isComplete = treatments.every(({ type }) => getConsent(type))
  const styles = useStyles()

  // An effect event reads the current isRegister and setSource without being a dependency, so the
  // effect can run on mount alone. The source noted here goes along with each consent when they
  // are stored.
  const noteSource = useEffectEvent(() => setSource(isRegister ? Source.ACCOUNT_CREATION : Source.LOGIN))
  useEffect(() => noteSource(), [])

  function goOn() {
    // The button stays pressable, because the press is what brings up the message.
    if (!isComplete) return setWasRefused(true)
    const { stack, screen } = getDataPolicyFollowUpScreen()
    navigation.navigate(stack, { screen })
  }

  return (
    <Layout
      title={t('title')}
      description={t('description')}
      handleGoBack={navigation.goBack}
      footer={
        <Button.Primary isFullWidth onPress={goOn}>
          {t('actions.continue')}
        </Button.Primary>
      }
    >
      <View style={styles.cards}>
        {treatments.map(({ type, legalEntity, textKey, uri }) => (
          <TreatmentCard
            key={type}
            title={t(`${textKey}.title`)}
            textKey={`${textKey}.text`}
            isAccepted={getConsent(type)}
            onToggle={() => toggleConsent(type, legalEntity)}
            onOpenPolicy={() => navigation.navigate(AuthRoutes.FEATURE_MODULE_IDENTITY_DATA_POLICY_WEBVIEW, { uri })}
          />
        ))}
        {wasRefused && !isComplete && <Form.FormMessage>{t('error')}</Form.FormMessage>}
      </View>
    </Layout>
  )
}

const useStyles = makeStyles((theme) => ({ cards: { gap: theme.Spacing12 } }))
