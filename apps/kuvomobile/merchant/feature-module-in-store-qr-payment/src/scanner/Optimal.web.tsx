import { Button, Input } from '@kuvo/ui-kit'
import { borderRadius, colors, spacing } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useQrScannerContext } from './QrScannerProvider'
import { ScannerFrame } from './ScannerFrame'

/** A browser would load the reader's code from a public host, so the code's text is typed or pasted here. */
export function Optimal() {
  const { t } = useTranslation('feature-module-in-store-qr-payment', { keyPrefix: 'field' })
  const { handleBarcodeScanned } = useQrScannerContext()
  const [text, setText] = useState('')
  const data = text.trim()
  const submit = () => handleBarcodeScanned({ data })
  return (
    <ScannerFrame>
      <View style={styles.card}>
        <Input
          label={t('label')}
          value={text}
          onChangeText={setText}
          onSubmitEditing={submit}
          autoComplete="off"
          autoCapitalize="none"
          autoCorrect={false}
        />
        <Button.Primary isFullWidth disabled={!data} onPress={submit}>
          {t('submit')}
        </Button.Primary>
      </View>
    </ScannerFrame>
  )
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: spacing[4],
    padding: spacing[5],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.system[50],
  },
})
