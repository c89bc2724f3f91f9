/*
 * Turns three flags of a store's config into a row of pills, each with an icon and a label.
 * Instalments also depend on the person using the app, which a shared hook tells. With no option
 * left, nothing is drawn.
 */
import { useCanPayInInstallments } from '@kuvo/shared-feature-benefits'
import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { IconName } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface StoreOptionsProps {
  config: { hasBnpl?: boolean | null; hasBnpn?: boolean | null; hasRewards?: boolean | null }
}

/** How one can pay at this merchant: in instalments only for whoever has them. */
export function StoreOptions({ config: { hasBnpl, hasBnpn, hasRewards } }: StoreOptionsProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.options' })
  const styles = useStyles()
  // Called whatever the config says, since a hook can't depend on a condition.
  const canPayInInstallments = useCanPayInInstallments()
  // The filter goes by truth, so null and undefined hide an option just as false does. With
  // `hasBnpl` and `hasRewards` true, someone who can't pay in instalments sees only the rewards.
  const options = [
    { isShown: hasBnpl && canPayInInstallments, icon: IconName.CalendarCheck, label: t('installments') },
    { isShown: hasBnpn, icon: IconName.Bank, label: t('pse') },
    { isShown: hasRewards, icon: IconName.Gift, label: t('rewards') },
  ].filter(({ isShown }) => isShown)
  // An empty view would still count as a child and cost its parent a gap.
  if (options.length === 0) return null
  return (
    <View style={styles.pills}>
      {options.map(({ icon, label }) => (
        <View key={label} style={styles.pill}>
          <Icon name={icon} size="xs" color="ColorIconBaseStrong" />
          <Typography variant="BodySmDefault" color="ColorTextBaseStrong">
            {label}
          </Typography>
        </View>
      ))}
    </View>
  )
}

/**
 * `flexWrap` moves pills that don't fit to the next line.
 */
const useStyles = makeStyles((theme) => ({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: theme.Spacing40,
    gap: theme.Spacing8,
    paddingHorizontal: theme.Spacing12,
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.ColorBackgroundBaseStrong,
  },
}))
