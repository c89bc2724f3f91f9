import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { BottomSheetModalComponent, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { DepositOrder } from '../../data/useInitiatePseDeposit'

interface SameDepositSheetProps {
  ref: RefObject<BottomSheetModal | null>
  hasArrived: boolean
  onChoose: (choice: DepositOrder['choice']) => void
}

/** For whoever has begun the same deposit before: they may want both, or not know that the first is on its way. */
export function SameDepositSheet({ ref, hasArrived, onChoose }: SameDepositSheetProps) {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.confirmation.same' })
  const styles = useStyles()
  const choose = (choice: DepositOrder['choice']) => () => {
    ref.current?.dismiss()
    onChoose(choice)
  }
  return (
    <BottomSheetModalComponent ref={ref} enableDynamicSizing dismissible showBackdrop hideHeader>
      <View style={styles.sheet}>
        <View style={styles.words}>
          <Text.Title variant="section">{hasArrived ? t('arrived.title') : t('open.title')}</Text.Title>
          <Text.Body variant="large">{hasArrived ? t('arrived.description') : t('open.description')}</Text.Body>
        </View>
        <View style={styles.words}>
          {!hasArrived && (
            <Button.Primary isFullWidth onPress={choose('earlier')}>
              {t('open.go-on')}
            </Button.Primary>
          )}
          <Button.Secondary isFullWidth onPress={choose('another')}>
            {t('another')}
          </Button.Secondary>
        </View>
      </View>
    </BottomSheetModalComponent>
  )
}

const useStyles = makeStyles(({ spacing }) => ({ sheet: { gap: spacing[24] }, words: { gap: spacing[12] } }))
