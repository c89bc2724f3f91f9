import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { BottomSheetModalComponent, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface DeleteConfirmationSheetProps {
  bottomSheetModalRef: RefObject<BottomSheetModal | null>
  onCancel: () => void
  onConfirm: () => void
  /** Hears of every way of closing. */
  onClose: () => void
  testID?: string
}

export function DeleteConfirmationSheet({
  bottomSheetModalRef,
  onCancel,
  onConfirm,
  onClose,
  testID = 'delete-confirmation-sheet',
}: DeleteConfirmationSheetProps) {
  const { t } = useTranslation('feature-module-checkout', {
    keyPrefix: 'screens.cart-summary.optimal.delete-confirmation-sheet',
  })
  const styles = useStyles()
  return (
    <BottomSheetModalComponent
      ref={bottomSheetModalRef}
      testID={testID}
      dismissible
      showBackdrop
      hideHeader
      enableDynamicSizing
      onDismiss={onClose}
    >
      <View style={styles.body}>
        <View style={styles.words}>
          <Text.Title variant="subsection" align="center">
            {t('title')}
          </Text.Title>
          <Text.Body align="center">{t('description')}</Text.Body>
        </View>
        <Button.Primary isFullWidth testID={`${testID}-confirm`} onPress={onConfirm}>
          {t('delete-action')}
        </Button.Primary>
        <Button.Ghost isFullWidth testID={`${testID}-cancel`} onPress={onCancel} style={styles.cancel}>
          {t('cancel-action')}
        </Button.Ghost>
      </View>
    </BottomSheetModalComponent>
  )
}

const useStyles = makeStyles((theme) => ({
  body: { gap: theme.Spacing12, paddingTop: theme.Spacing12 },
  words: { alignItems: 'center', gap: theme.Spacing8, marginBottom: theme.Spacing12 },
  cancel: { backgroundColor: theme.uiKit.colors.neutral[100] },
}))
