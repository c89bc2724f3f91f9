import { IdentityVerificationHooks, useIdentityVerificationContext } from '@kuvo/feature-identity-verification'
import { IdentityVerificationType, type StartIdentityVerificationInput } from '@kuvo/shared-bff-util-documents'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { SceneIdCard } from '@kuvo/ui-icons'
import { Banner, Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useGoHome } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { IdvGeneralFeedbackLayout } from '../components'
import { useLeaveVerification } from '../useLeaveVerification'
import { PhotosNotice } from './PhotosNotice'

/** Somebody may get here by a link, without a flow that asks: then there is nothing to verify. */
export function IdvEntryPoint() {
  const isAskedFor = IdentityVerificationHooks.useVerificationProcessSelector(({ inputData }) =>
    Boolean((inputData as Partial<StartIdentityVerificationInput> | undefined)?.origin),
  )
  const goHome = useEffectEvent(useGoHome())
  useEffect(() => {
    if (!isAskedFor) goHome()
  }, [isAskedFor])
  return isAskedFor ? <Entry /> : null
}

const light = { icon: IconName.Lightning, text: 'needs.light' } as const

const photosOf = {
  all: {
    subtitle: 'subtitle',
    needs: [
      { icon: IconName.IdentificationCard, text: 'needs.card' },
      light,
      { icon: IconName.Timer, text: 'needs.time' },
    ],
  },
  selfie: { subtitle: 'selfie', needs: [light, { icon: IconName.Timer, text: 'needs.selfie-time' }] },
} as const

/** Says what is needed before anything begins. */
function Entry() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'idv.entry-point' })
  const styles = useStyles()
  const { idvStartStrategy } = IdentityVerificationHooks.useShouldResumeIdentityVerification()
  const { startIdentityVerification, isPending, isPollingActive, hasStartFailed } = useIdentityVerificationContext()
  const { abandon } = useLeaveVerification()
  // Until the server has named the first photo. A look-up alone may take some seconds.
  const isStarting = isPending || isPollingActive
  const isSelfie = IdentityVerificationHooks.useVerificationProcessSelector(
    ({ inputData }) =>
      (inputData as Partial<StartIdentityVerificationInput> | undefined)?.type === IdentityVerificationType.Soft,
  )
  const { subtitle, needs } = photosOf[isSelfie ? 'selfie' : 'all']
  useBackHandlerRemover(() => {
    abandon()
    return true
  })

  return (
    <IdvGeneralFeedbackLayout>
      <ScrollView {...scrollByKeyboard} style={styles.scroll} contentContainerStyle={styles.content}>
        <SceneIdCard width={85} />
        <View style={styles.words}>
          <Text.Display role="heading" align="center" intensity="strong">
            {t('title')}
          </Text.Display>
          <Text.Body aria-live="polite" variant="large" align="center" intensity="weak">
            {t(isStarting ? 'starting' : subtitle)}
          </Text.Body>
        </View>
        <View style={styles.body}>
          {needs.map(({ icon, text }) => (
            <View key={text} style={styles.need}>
              <View style={styles.niche}>
                <Icon name={icon} intensity="strong" />
              </View>
              <Text.Body variant="large" style={styles.needText}>
                {t(text)}
              </Text.Body>
            </View>
          ))}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        {hasStartFailed && <Banner type="danger" title={t('failed')} />}
        <PhotosNotice />
        <Button.Primary
          isFullWidth
          isLoading={isStarting}
          onPress={() => void startIdentityVerification({ idvStartStrategy })}
        >
          {t(hasStartFailed ? 'actions.retry' : 'actions.start')}
        </Button.Primary>
        <Button.Ghost isFullWidth onPress={abandon}>
          {t('actions.leave')}
        </Button.Ghost>
      </View>
    </IdvGeneralFeedbackLayout>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  scroll: { flex: 1, width: '100%' },
  content: { flexGrow: 1, alignItems: 'center', gap: theme.Spacing20, paddingTop: theme.Spacing48 },
  words: { gap: theme.Spacing8 },
  body: { flexGrow: 1, alignSelf: 'stretch', justifyContent: 'center', gap: theme.Spacing16 },
  need: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16 },
  niche: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 60,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    borderBottomLeftRadius: borderRadius.lg,
    borderBottomRightRadius: borderRadius.lg,
    backgroundColor: colors.kuvo[50],
  },
  needText: { flex: 1 },
  footer: { width: '100%', gap: theme.Spacing12, paddingTop: theme.Spacing12 },
}))
