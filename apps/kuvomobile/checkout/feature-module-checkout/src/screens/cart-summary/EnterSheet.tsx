import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { BottomSheetModalComponent, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useEnterForCart } from '../../hooks/guests/useEnterForCart'

/** Buying takes an account; the cart waits. */
export function EnterSheet({ ref }: { ref: RefObject<BottomSheetModal | null> }) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.cart-summary.enter' })
  const styles = useStyles()
  const { logIn, signUp } = useEnterForCart()
  return (
    <BottomSheetModalComponent ref={ref} dismissible showBackdrop hideHeader enableDynamicSizing>
      <View style={styles.body}>
        <View style={styles.words}>
          <Text.Title variant="section">{t('title')}</Text.Title>
          <Text.Body variant="large">{t('description')}</Text.Body>
        </View>
        <Button.Primary isFullWidth onPress={logIn}>
          {t('log-in')}
        </Button.Primary>
        <Button.Secondary isFullWidth onPress={signUp}>
          {t('sign-up')}
        </Button.Secondary>
      </View>
    </BottomSheetModalComponent>
  )
}

const useStyles = makeStyles((theme) => ({
  body: { gap: theme.Spacing12, paddingTop: theme.Spacing12 },
  words: { gap: theme.Spacing8, marginBottom: theme.Spacing12 },
}))
