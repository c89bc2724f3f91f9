import { TransactionNodeType } from '@kuvo/shared-bff-util-documents'
import { Icon, IconName, NavButton, Text } from '@kuvo/ui-kit'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

const typeKeys = {
  [TransactionNodeType.BreBPaymentIn]: 'bre-b',
  [TransactionNodeType.BreBPaymentOut]: 'bre-b',
  [TransactionNodeType.DebitCardCashOut]: 'card-debit',
  [TransactionNodeType.ExternalTransferIn]: 'ach',
  [TransactionNodeType.ExternalTransferOut]: 'ach',
  [TransactionNodeType.InternalTransferIn]: 'internal',
  [TransactionNodeType.InternalTransferOut]: 'internal',
  [TransactionNodeType.PseDepositIn]: 'pse',
  [TransactionNodeType.PsePaymentOut]: 'pse',
  [TransactionNodeType.WithdrawAtm]: 'atm',
}

const isNamed = (type?: string): type is keyof typeof typeKeys => type !== undefined && Object.hasOwn(typeKeys, type)

function HandleLeft() {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'transactions.header' })
  const navigation = useKuvoNavigation()
  return (
    <NavButton.Ghost
      size="sm"
      icon={<Icon name={IconName.Left} />}
      aria-label={t('back')}
      style={styles.back}
      onPress={() => navigation.goBack()}
    />
  )
}

/** The page's own title is the key of its text. */
function HandleTitle({ title }: { title?: string }) {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'transactions.header' })
  const { transactionType } = useKuvoRoute<{ transactionType?: string } | undefined>().params ?? {}
  if (!title) return null
  return (
    <View>
      <Text.Title align="center" accessibilityRole="header">
        {t(title)}
      </Text.Title>
      {isNamed(transactionType) && <Text.Legal align="center">{t(`types.${typeKeys[transactionType]}`)}</Text.Legal>}
    </View>
  )
}

const HandleRight = () => null

/** The three parts of the header that a movement's detail and its receipt have. */
export const Header = { HandleLeft, HandleTitle, HandleRight }

// Its arrow stands where the page's texts begin.
const styles = StyleSheet.create({ back: { marginLeft: 14 } })
