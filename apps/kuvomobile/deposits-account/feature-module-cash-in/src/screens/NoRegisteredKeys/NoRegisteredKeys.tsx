import { BottomSheet, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useNoRegisteredKeys } from './useNoRegisteredKeys'

/** Money by a code goes to a key, and this account has none that takes any. */
export function NoRegisteredKeys() {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.bre-b-no-registered-keys' })
  const { bottomSheetRef, isBlocked, handleAddBreBKey, handleClose } = useNoRegisteredKeys()
  const { bottom } = useSafeAreaInsets()
  const styles = useStyles()
  return (
    <BottomSheet ref={bottomSheetRef} enableDynamicSizing dismissible showBackdrop onClose={handleClose}>
      <View style={[styles.content, { paddingBottom: bottom }]}>
        <Text.Title variant="section">{isBlocked ? t('blocked.title') : t('title')}</Text.Title>
        <Text.Body variant="large">{isBlocked ? t('blocked.description') : t('description')}</Text.Body>
        <Button.Secondary isFullWidth onPress={() => bottomSheetRef.current?.close()}>
          {t('actions.back')}
        </Button.Secondary>
        <Button.Primary isFullWidth onPress={handleAddBreBKey}>
          {isBlocked ? t('blocked.continue') : t('actions.continue')}
        </Button.Primary>
      </View>
    </BottomSheet>
  )
}

const useStyles = makeStyles(({ spacing }) => ({ content: { gap: spacing[12] } }))
