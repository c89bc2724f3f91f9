import { DEPOSITS_FEATURE_TOGGLES, getToggle } from '@kuvo/data-access-feature-toggle'
import { NavigationButton } from '@kuvo/deposits-ui-components'
import { ActionsRow as ActionsContainer } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-kit'
import {
  FeatureModuleDepositsAccountRoutes,
  FeatureModuleDepositsPocketsRoutes as Routes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'

interface PocketsActionsProps {
  /** By name, such as "transfer". */
  blockedOperations?: readonly string[]
  pocketId: string
}

/** What can be done with the money of a pocket. */
export function PocketsActions({ blockedOperations = [], pocketId }: PocketsActionsProps) {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.actions' })
  const navigation = useKuvoNavigation()
  const canTransfer = getToggle(DEPOSITS_FEATURE_TOGGLES.POCKET_TRANSFERS_RELEASE, false)
  return (
    <ActionsContainer style={styles.row}>
      <NavigationButton
        iconName={IconName.Add}
        text={t('deposit')}
        onPress={() => navigation.navigate(Routes.POCKET_DEPOSIT_AMOUNT, { pocketId })}
      />
      <NavigationButton
        iconName={IconName.Less}
        text={t('withdraw')}
        onPress={() => navigation.navigate(Routes.POCKET_WITHDRAW_AMOUNT, { pocketId })}
      />
      {canTransfer && (
        <NavigationButton
          iconName={IconName.ArrowLineUpRight}
          text={t('transfer')}
          disabled={blockedOperations.includes('transfer')}
          // Without it the account would pay.
          onPress={() =>
            navigation.navigate(FeatureModuleDepositsAccountRoutes.CASH_OUT, { originAccountId: pocketId })
          }
        />
      )}
    </ActionsContainer>
  )
}

const styles = StyleSheet.create({ row: { width: 'auto', justifyContent: 'flex-start', gap: 28 } })
