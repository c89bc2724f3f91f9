import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { CurrencyV2 } from '@kuvo/deposits-ui-components'
import { useDepositsAccount } from '@kuvo/shared-state'
import { CustomBottomSheetModal } from '@kuvo/ui-components'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useAmountVisibility } from '../hooks/useAmountVisibility'

/** How to take money out in cash. */
export function Withdrawals() {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'withdrawals' })
  const sheet = useRef<BottomSheetModal>(null)
  const navigation = useKuvoNavigation()
  const { formattedCurrency } = useAmountVisibility(useDepositsAccount().account.balance.available.formatted)
  const styles = useStyles()
  useEffect(() => sheet.current?.present(), [])
  return (
    <CustomBottomSheetModal
      id="withdrawals"
      ref={sheet}
      enableOverDrag={false}
      enableHandlePanningGesture={false}
      enablePanDownToClose={false}
      enableDismissOnClose={false}
    >
      <View style={styles.content}>
        <Button.Ghost isSquare aria-label={t('close')} onPress={navigation.goBack} style={styles.close}>
          <Icon name={IconName.Close} />
        </Button.Ghost>
        <Text.Title variant="section">{t('title')}</Text.Title>
        <Text.Title variant="subsection">{t('subtitle')}</Text.Title>
        <View style={styles.row}>
          <Text.Body variant="large">{t('available')}</Text.Body>
          <CurrencyV2.Title formatted={formattedCurrency} variant="body" isOneLine />
        </View>
        <Text.Body variant="large">{t('tax')}</Text.Body>
      </View>
    </CustomBottomSheetModal>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing16, paddingBottom: theme.Spacing24 },
  close: { alignSelf: 'flex-end' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.Spacing12 },
}))
