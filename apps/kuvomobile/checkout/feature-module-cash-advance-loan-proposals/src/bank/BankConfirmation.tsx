import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { SummaryCard } from '@kuvo/ui-components'
import { BottomSheetModalComponent, Button, Text } from '@kuvo/ui-kit'
import { borderRadius, colors, spacing } from '@kuvo/ui-theme'
import type { RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import type { AccountHolder, BankOption } from './accountData'
import type { BankFormValues } from './bankForm'

interface ConfirmationProps {
  ref: RefObject<BottomSheetModal | null>
  holder?: AccountHolder
  values?: BankFormValues
  banks: readonly BankOption[]
  onConfirm: () => void
  onModify: () => void
}

/** Money that went to a wrong account is hard to get back: everybody reads theirs once more. */
export function BankConfirmation({ ref, holder, values, banks, onConfirm, onModify }: ConfirmationProps) {
  const { t } = useTranslation('feature-module-cash-advance-loan-proposals', {
    keyPrefix: 'cash-advance-loan-proposals',
  })
  const bank = banks.find(({ code }) => code === values?.bankCode)
  return (
    <BottomSheetModalComponent
      ref={ref}
      enableDynamicSizing
      dismissible
      showBackdrop
      stackBehavior="push"
      testID="bank-confirmation"
    >
      <View style={styles.content}>
        <View style={styles.header}>
          <Text.Title variant="section">{t('bank-confirmation.title')}</Text.Title>
          <Text.Body variant="large" intensity="600">
            {t('bank-confirmation.description')}
          </Text.Body>
        </View>
        <View style={styles.card}>
          <SummaryCard.Details
            rows={[
              [t('bank-confirmation.holder'), holder?.fullName],
              [t('bank-confirmation.bank'), bank?.name],
              [t('bank-confirmation.account-type'), values && t(`bank-form.account-types.${values.accountType}`)],
              [t('bank-confirmation.account-number'), values?.accountNumber],
              [t('bank-confirmation.arrival'), bank?.disbursementTime],
            ]}
          />
        </View>
        <View style={styles.footer}>
          <View style={styles.slot}>
            <Button.Secondary isFullWidth onPress={onModify}>
              {t('bank-confirmation.modify')}
            </Button.Secondary>
          </View>
          <View style={styles.slot}>
            <Button.Primary isFullWidth onPress={onConfirm}>
              {t('bank-confirmation.confirm')}
            </Button.Primary>
          </View>
        </View>
      </View>
    </BottomSheetModalComponent>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing[6] },
  header: { gap: spacing[2] },
  card: {
    paddingHorizontal: spacing[4],
    paddingVertical: spacing[2],
    borderWidth: 1,
    borderRadius: borderRadius.xl,
    borderColor: colors.neutral[200],
    backgroundColor: colors.system[50],
  },
  footer: { flexDirection: 'row', gap: spacing[3] },
  slot: { flex: 1 },
})
