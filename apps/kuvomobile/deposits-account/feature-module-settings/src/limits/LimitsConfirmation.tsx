import { CashFlowLayout } from '@kuvo/deposits-ui-components'
import { useSystemBack } from '@kuvo/shared-hooks'
import { IdentityVerificationOriginCF } from '@kuvo/shared-state'
import { AuthLayoutStyles } from '@kuvo/ui-components'
import { Banner, Button, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import {
  FeatureModuleDepositsSettingsRoutes,
  FeatureModuleDepositsLimitsRoutes as Routes,
  useIsInSight,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { View } from 'react-native'
import { isUnknown, wordsOf } from '../data-access/RefusedError'
import { useIdentityCheck } from '../useIdentityCheck'
import { useWords } from '../useWords'
import { limitGroups } from './limitsForm'
import { useTransactionalLimitsContext } from './TransactionalLimitsContext'

const { LIMITS } = FeatureModuleDepositsSettingsRoutes

export function useLimitsConfirmation() {
  const { newLimits, status, actions } = useTransactionalLimitsContext()
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()

  async function submit() {
    await actions.submitNewTransactionalLimits()
    if (isInSight()) navigation.navigate(LIMITS, { screen: Routes.LIMITS_LOADER })
  }
  const handleConfirm = useIdentityCheck({
    origin: IdentityVerificationOriginCF.DEPOSITS_ACCOUNT_SETTINGS_TRANSACTIONAL_LIMITS,
    returnTo: { stack: LIMITS, screen: Routes.LIMITS_CONFIRMATION },
    // The status tells why it failed.
    onPassed: () => void submit().catch(() => {}),
  })

  // What is on its way can't be called back: nobody should think so.
  useSystemBack(() => status.isSending)

  return {
    newLimits,
    status,
    numberToCurrency: actions.numberToCurrency,
    handleConfirm,
    handleClose: () => {
      if (!status.isSending) navigation.navigate(Routes.LIMITS_CANCEL_CONFIRMATION)
    },
    handleEdit: () => navigation.goBack(),
  }
}

export function LimitsConfirmation() {
  const styles = useStyles()
  const words = useWords('limits')
  const { title, confirm, edit, failed, unsure } = words.confirmation
  const { newLimits, status, numberToCurrency, handleConfirm, handleClose, handleEdit } = useLimitsConfirmation()
  return (
    <AuthLayoutStyles.Container>
      <CashFlowLayout.Header onClose={handleClose} />
      <CashFlowLayout.Body>
        <Text.Title variant="screen">{title}</Text.Title>
        {limitGroups.map(({ group, names }) => (
          <View key={group} style={styles.group}>
            <Text.Title variant="subsection">{words[group].title}</Text.Title>
            <View style={styles.amounts}>
              {names.map((name) => (
                <View key={name} style={styles.amount}>
                  <Text.Body intensity="weak">{words.fields[name]}</Text.Body>
                  <Text.Title variant="section">{numberToCurrency(newLimits[name] ?? 0)}</Text.Title>
                </View>
              ))}
            </View>
          </View>
        ))}
      </CashFlowLayout.Body>
      <CashFlowLayout.Footer>
        {status.error && !status.isSending && (
          <Banner
            role="alert"
            type="danger"
            avatarIcon={IconName.Warning}
            description={isUnknown(status.error) ? unsure : wordsOf(status.error, failed)}
          />
        )}
        <Button.Primary isFullWidth isLoading={status.isSending} onPress={() => handleConfirm()}>
          {confirm}
        </Button.Primary>
        <Button.Secondary isFullWidth disabled={status.isSending} onPress={handleEdit}>
          {edit}
        </Button.Secondary>
      </CashFlowLayout.Footer>
    </AuthLayoutStyles.Container>
  )
}

const useStyles = makeStyles(({ spacing }) => ({
  group: { gap: spacing[12] },
  // Side by side, unless large amounts need a line each.
  amounts: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing[16] },
  amount: { flexGrow: 1, flexBasis: 130 },
}))
