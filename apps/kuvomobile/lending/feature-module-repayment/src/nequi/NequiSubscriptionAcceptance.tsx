import { SERVICING_FEATURE_TOGGLES, useToggleInstance } from '@kuvo/data-access-feature-toggle'
import { lendingSlice, useAppDispatch } from '@kuvo/shared-feature-lending'
import { Modal, ModalContext, Typography } from '@kuvo/ui-components-mobile-legacy'
import { SceneWallet } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleLendingRoutes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { openURLExternally } from '@kuvo/utils'
import { useMutation } from '@tanstack/react-query'
import { use } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ResultIcon } from '../feedback/ResultMessage'
import { useAcceptanceAddress } from '../method/terms'
import { RepaymentStepWizard } from '../wizard/StepPage'
import {
  RepaymentStepWizardButton,
  RepaymentStepWizardContent,
  RepaymentStepWizardFooter,
  RepaymentStepWizardLink,
  RepaymentStepWizardMessageLink,
  RepaymentStepWizardTitle,
} from '../wizard/StepWizard'
import { useWompiTokens } from './data/wallet'

const Routes = FeatureModuleLendingRoutes

/** The wallet is the one that belongs to the person's own phone number. */
export function NequiSubscriptionAcceptance({ phoneNumber }: { phoneNumber: string }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'nequi.subscription.acceptance' })
  const isDisabled = useToggleInstance().getToggle(SERVICING_FEATURE_TOGGLES.NEQUI_LINKING_DISABLED_OPERATIONAL)
  const { getAvailableWompiNequiToken, createWompiNequiToken } = useWompiTokens()
  const { showModal } = use(ModalContext)
  const address = useAcceptanceAddress()
  const isInSight = useIsInSight()
  const navigation = useKuvoNavigation()
  const dispatch = useAppDispatch()
  const styles = useStyles()

  const linking = useMutation({
    mutationFn: async () => {
      // An earlier consent may have come after its wait: nobody has to give it twice.
      const { reference: linked } = await getAvailableWompiNequiToken()
      return { linked, reference: linked ?? (await createWompiNequiToken()).reference }
    },
    onSuccess: ({ linked, reference }) => {
      if (!isInSight()) return
      dispatch(lendingSlice.actions.updateNequiSubscriptionReference(linked ?? ''))
      if (linked) navigation.navigate(Routes.NEQUI_SUBSCRIPTION_SUCCESS)
      else navigation.navigate(Routes.NEQUI_SUBSCRIPTION_WAITING, { reference })
    },
    onError: () => {
      if (isInSight()) navigation.navigate(Routes.NEQUI_UNEXPECTED_ERROR)
    },
  })

  return (
    <RepaymentStepWizard>
      <RepaymentStepWizardContent>
        <RepaymentStepWizardTitle>{t('title')}</RepaymentStepWizardTitle>
        <View style={styles.cellphoneCard}>
          <SceneWallet width={200} />
          <Text.Body align="center">{t('phone-label')}</Text.Body>
          <Text.Title variant="section">{grouped(phoneNumber)}</Text.Title>
        </View>
        <RepaymentStepWizardButton variant="ghost" onPress={() => showModal({ content: <NotYourPhoneModal /> })}>
          {t('not-your-phone')}
        </RepaymentStepWizardButton>
        {isDisabled && <NequiLinkingDisabledWarning />}
      </RepaymentStepWizardContent>
      <RepaymentStepWizardFooter>
        <RepaymentStepWizardMessageLink>
          <Trans
            t={t}
            i18nKey="terms"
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
        <RepaymentStepWizardButton
          disabled={isDisabled || !phoneNumber}
          isLoading={linking.isPending}
          onPress={() => linking.mutate()}
        >
          {t('continue')}
        </RepaymentStepWizardButton>
      </RepaymentStepWizardFooter>
    </RepaymentStepWizard>
  )
}

/** "310 555 4821" */
const grouped = (phoneNumber: string) => phoneNumber.replace(/^\+57/, '').replace(/^(\d{3})(\d{3})(\d{4})$/, '$1 $2 $3')

export function NotYourPhoneModal() {
  const { t } = useTranslation('feature-module-lending', {
    keyPrefix: 'nequi.subscription.acceptance.is-not-your-number-modal',
  })
  const { hideModal } = use(ModalContext)
  return (
    <>
      <Modal.Content contentContainerStyle={useStyles().modal}>
        <ResultIcon color="primary" icon="info" />
        <Typography variant="HeadlineMdDefault" color="ColorTextBaseStrong">
          {t('title')}
        </Typography>
        <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
          {t('first-message')}
        </Typography>
        <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
          {t('second-message')}
        </Typography>
      </Modal.Content>
      <Modal.Footer>
        <RepaymentStepWizardButton onPress={hideModal}>{t('cta')}</RepaymentStepWizardButton>
      </Modal.Footer>
    </>
  )
}

export function NequiLinkingDisabledWarning() {
  const { t } = useTranslation('feature-module-lending', {
    keyPrefix: 'nequi.subscription.onboarding.unavailable-error',
  })
  return (
    <View role="alert" style={useStyles().warning}>
      <Text.Body color="danger" intensity="strong">
        {t('title')}
      </Text.Body>
      <Text.Body color="danger">{t('message')}</Text.Body>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  cellphoneCard: {
    alignItems: 'center',
    gap: theme.Spacing4,
    marginVertical: theme.Spacing24,
    padding: theme.Spacing24,
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  modal: { flexGrow: 1, justifyContent: 'center' },
  warning: {
    gap: theme.Spacing4,
    marginTop: theme.Spacing16,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.color.stroke.danger.default,
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.color.background.danger.weak,
  },
}))
