import { formatCurrency } from '@kuvo/currency-util-format'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { Amount } from '@kuvo/ui-components'
import { Horizon } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** What the client can spend, the largest thing on the page. `aside` stands beside the label. */
export function AvailableAmount({ aside, children }: { aside?: ReactNode; children?: ReactNode }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'big-cupo-v2.available' })
  const styles = useStyles()
  const cupo = useAppSelector(({ lending }) => lending.kuvoCupo)
  const { remainingBalance = 0, usedKuvoCupo = 0, totalKuvoCupo = remainingBalance + usedKuvoCupo } = cupo
  return (
    <View>
      <View style={styles.label}>
        <Text.Body variant="large" intensity="600">
          {t('label')}
        </Text.Body>
        {aside}
      </View>
      <Amount value={remainingBalance} />
      <Horizon
        share={totalKuvoCupo ? remainingBalance / totalKuvoCupo : 0}
        aria-label={t('label')}
        style={styles.horizon}
      />
      <View style={styles.shares}>
        <Text.Body variant="large" intensity="600">
          {t('total', { amount: formatCurrency(totalKuvoCupo) })}
        </Text.Body>
        <Text.Body variant="large" intensity="600">
          {t('used', { amount: formatCurrency(usedKuvoCupo) })}
        </Text.Body>
      </View>
      {children}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  label: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8, marginBottom: theme.Spacing4 },
  horizon: { marginTop: theme.Spacing12 },
  shares: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginTop: theme.Spacing8 },
}))
