import { BaseCard } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { spacing } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import type { AccountHolder } from './accountData'

const labels = { CC: 'id-types.cc', CE: 'id-types.ce', PA: 'id-types.pa' } as const

/** Whose account it has to be. */
export function HolderCard({ holder }: { holder: AccountHolder }) {
  const { t } = useTranslation('feature-module-cash-advance-loan-proposals', {
    keyPrefix: 'cash-advance-loan-proposals.bank-form',
  })
  return (
    <View style={styles.section}>
      <Text.Body intensity="600">{t('holder-section-label')}</Text.Body>
      <BaseCard style={styles.card}>
        <Text.Title variant="subsection">{holder.fullName}</Text.Title>
        <View style={styles.document}>
          <Text.Body intensity="600">{t(labels[holder.idType])}</Text.Body>
          <Text.Body>{holder.idNumber}</Text.Body>
        </View>
      </BaseCard>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: spacing[2] },
  card: { padding: spacing[4], gap: spacing[1] },
  document: { flexDirection: 'row', gap: spacing[2] },
})
