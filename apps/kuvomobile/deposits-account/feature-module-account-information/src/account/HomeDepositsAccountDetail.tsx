import { Currency } from '@kuvo/deposits-ui-components'
import type { DepositsAccount } from '@kuvo/shared-state'
import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { fontSize, makeStyles, textStyleOf } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useAmountVisibility } from '../hooks/useAmountVisibility'

interface HomeDepositsAccountDetailProps {
  account?: DepositsAccount
  /** The row with the account's number was pressed. */
  onPress: () => void
}

/** The number to give away, and the balance to look at or to hide. */
export function HomeDepositsAccountDetail({ account, onPress }: HomeDepositsAccountDetailProps) {
  const { t } = useTranslation('feature-module-account-information')
  const { formattedCurrency, isMasked, maskedIcon, toggleMasking } = useAmountVisibility(
    account?.balance.available.formatted,
  )
  const styles = useStyles()
  return (
    <View>
      <Touchable testID="account-share-button" onPress={onPress} style={styles.row}>
        <Text.Body variant="large" testID="account-number">
          {t('home.account.id', { id: account?.accountNumber })}
        </Text.Body>
        <Icon name={IconName.ShareNetwork} size={24} />
      </Touchable>
      <Text.Body intensity="weak" style={styles.label}>
        {t('home.account.available')}
      </Text.Body>
      <View testID="account-balance" style={styles.row}>
        <View style={styles.balance}>
          <Currency.Main formatted={formattedCurrency} margins={MARGINS} style={styles.hero} />
        </View>
        <Touchable aria-label={isMasked ? t('visibility.show') : t('visibility.hide')} onPress={toggleMasking}>
          <Icon name={maskedIcon} size={24} color="interactive" />
        </Touchable>
      </View>
    </View>
  )
}

/** The page's, and the eye. */
const MARGINS = 84

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing12 },
  label: { marginTop: theme.Spacing16 },
  balance: { flexShrink: 1 },
  hero: textStyleOf(fontSize.moneyHero),
}))
