import { Avatar, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Trans, useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useAllyLogo } from '../pictures/useAllyLogo'

export interface LoanInformationBannerProps {
  storeName: string
  storeLogoUrl?: string
  loanId: string
}

/** Names the purchase that a payment is for. */
export function LoanInformationBanner({ storeName, storeLogoUrl, loanId }: LoanInformationBannerProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'directed-payment.loan-information-banner' })
  const logo = useAllyLogo(storeLogoUrl)
  const styles = useStyles()
  if (!storeName || !loanId) return null
  return (
    <View style={styles.row}>
      {storeLogoUrl ? (
        <Avatar.Image {...logo} size="xs" />
      ) : (
        <Avatar.Icon icon={<Icon name="bag" size={16} />} size="xs" color="neutral" />
      )}
      <View style={styles.texts}>
        <Text.Interactive intensity="strong">{storeName}</Text.Interactive>
        <Text.Body>
          <Trans
            t={t}
            i18nKey="credit-id"
            values={{ loanId: loanId.slice(-4) }}
            components={{ strong: <Text.Body intensity="strong" /> }}
          />
        </Text.Body>
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderBottomWidth: 1,
    borderBottomColor: theme.color.stroke.neutral.weak,
    backgroundColor: theme.color.background.neutral.weakest,
  },
  texts: { flex: 1 },
}))
