import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { InfoBottomSheet } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { spacing } from '@kuvo/ui-theme'
import type { RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

interface InterestInfoProps {
  /** Opens with `present`. */
  ref: RefObject<BottomSheetModal | null>
  /** Each a group of lines: what it is, and how much. */
  sections: { label: string; value: string }[][]
}

/** Where the cost of a loan comes from. */
export function InterestInfoModal({ ref, sections }: InterestInfoProps) {
  const { t } = useTranslation('feature-journey-orchestrator', { keyPrefix: 'components.interest-info' })
  return (
    <InfoBottomSheet ref={ref} buttonLabel={t('button')} onClose={() => ref.current?.dismiss()}>
      <Text.Title variant="section">{t('title')}</Text.Title>
      <Text.Body intensity="600">{t('description')}</Text.Body>
      {sections.map((rows) => (
        <View key={rows.map(({ label }) => label).join()} style={styles.section}>
          {rows.map(({ label, value }) => (
            <View key={label} style={styles.row}>
              <Text.Body intensity="600" style={styles.label}>
                {label}
              </Text.Body>
              <Text.Title variant="body">{value}</Text.Title>
            </View>
          ))}
        </View>
      ))}
    </InfoBottomSheet>
  )
}

const styles = StyleSheet.create({
  section: { gap: spacing[3] },
  row: { flexDirection: 'row', gap: spacing[2] },
  label: { flex: 1 },
})
