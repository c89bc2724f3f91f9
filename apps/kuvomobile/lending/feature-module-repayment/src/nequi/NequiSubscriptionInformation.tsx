import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { isOutcomeUnknown } from '@kuvo/data-access-graphql'
import { lendingSlice, useAppDispatch, useAppSelector } from '@kuvo/shared-feature-lending'
import { ConfirmSheet } from '@kuvo/ui-components'
import { SceneWallet } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleLendingRoutes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { hiddenNequiPhoneNumber } from '@kuvo/utils'
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import {
  ColumnContainer,
  DataLabel,
  DataText,
  DateText,
  InformationCardContainer,
} from '../corresponsal/InformationCard'
import { RepaymentStepWizard } from '../wizard/StepPage'
import {
  RepaymentStepWizardButton,
  RepaymentStepWizardContent,
  RepaymentStepWizardFooter,
  RepaymentStepWizardParagraph,
  RepaymentStepWizardTitle,
} from '../wizard/StepWizard'
import { useWompiTokens } from './data/wallet'

const Routes = FeatureModuleLendingRoutes

interface NequiSubscriptionInformationProps {
  phoneNumber: string
  fullName: string
}

/** The linked wallet, and the way to unlink it. */
export function NequiSubscriptionInformation({ phoneNumber, fullName }: NequiSubscriptionInformationProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'nequi.subscription.information' })
  const { reference } = useAppSelector(({ lending }) => lending.nequiSubscription)
  const unlink = useUnlink()
  const isInSight = useIsInSight()
  const navigation = useKuvoNavigation()
  const sheet = useRef<BottomSheetModal>(null)
  const styles = useStyles()

  async function confirm() {
    const isUnlinked = await unlink(reference)
    if (isInSight()) navigation.navigate(isUnlinked ? Routes.NEQUI_UNSUBSCRIBE_SUCCESS : Routes.NEQUI_UNSUBSCRIBE_ERROR)
  }

  return (
    <RepaymentStepWizard>
      <RepaymentStepWizardContent>
        <View style={styles.scene}>
          <SceneWallet width={240} />
        </View>
        <RepaymentStepWizardTitle>{t('title')}</RepaymentStepWizardTitle>
        <RepaymentStepWizardParagraph>{t('message')}</RepaymentStepWizardParagraph>
        <View style={styles.card}>
          <InformationCardContainer>
            <ColumnContainer>
              <DataLabel>{t('phone-label')}</DataLabel>
              <DataText>{hiddenNequiPhoneNumber(phoneNumber)}</DataText>
            </ColumnContainer>
            <DateText>{fullName}</DateText>
          </InformationCardContainer>
        </View>
      </RepaymentStepWizardContent>
      <RepaymentStepWizardFooter>
        <RepaymentStepWizardButton variant="ghost" onPress={() => sheet.current?.present()}>
          {t('unlink')}
        </RepaymentStepWizardButton>
      </RepaymentStepWizardFooter>
      <ConfirmSheet
        ref={sheet}
        title={t('confirm.title')}
        description={t('confirm.message')}
        confirmLabel={t('confirm.yes')}
        cancelLabel={t('confirm.no')}
        failedText={t('confirm.failed')}
        onConfirm={confirm}
      />
    </RepaymentStepWizard>
  )
}

/** Answers whether the wallet is free. */
function useUnlink() {
  const { disableWompiNequiToken, getAvailableWompiNequiToken } = useWompiTokens()
  const dispatch = useAppDispatch()

  async function isDisabled(reference: string) {
    try {
      await disableWompiNequiToken(reference)
      return true
    } catch (error) {
      // Only the answer may have been lost.
      if (!isOutcomeUnknown(error)) return false
      return (await getAvailableWompiNequiToken()).reference !== reference
    }
  }

  return async (known: string) => {
    try {
      const reference = known || (await getAvailableWompiNequiToken()).reference
      if (reference && !(await isDisabled(reference))) return false
      dispatch(lendingSlice.actions.updateNequiSubscriptionReference(''))
      return true
    } catch {
      return false
    }
  }
}

const useStyles = makeStyles((theme) => ({
  scene: { alignItems: 'center', marginVertical: theme.Spacing16 },
  card: { marginTop: theme.Spacing24 },
}))
