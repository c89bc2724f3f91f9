import { Logo } from '@kuvo/ui-components-mobile'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useShareQrContext } from './ShareQrContext'

function Code() {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.bre-b-share-qr' })
  const { base64QRImage } = useShareQrContext()
  return (
    <Image
      source={{ uri: `data:image/png;base64,${base64QRImage}` }}
      accessibilityLabel={t('picture')}
      style={useStyles().code}
    />
  )
}

function Row({ label, value }: { label: string; value: string }) {
  return (
    <View style={useStyles().row}>
      <Text.Body variant="large">{label}</Text.Body>
      <Text.Title variant="body" align="right">
        {value}
      </Text.Title>
    </View>
  )
}

/** What the one who pays looks at. */
function ShareQrDetail() {
  const { text, amount } = useShareQrContext()
  const styles = useStyles()
  return (
    <View style={[styles.card, styles.rounded]}>
      <Code />
      <Row label={text.amountLabel} value={amount} />
    </View>
  )
}

/** The picture to send, which also names who receives. Nobody sees it on the screen. */
function ShareQrShot() {
  const { text, amount, accountDisplayName, viewShotRef } = useShareQrContext()
  const styles = useStyles()
  return (
    <View aria-hidden style={styles.shot}>
      <View ref={viewShotRef} collapsable={false} style={styles.card}>
        <Code />
        <Row label={text.amountLabel} value={amount} />
        <Row label={text.receiverLabel} value={accountDisplayName} />
        <Logo.CF size="xs" />
      </View>
    </View>
  )
}

export const Fragments = { ShareQrDetail, ShareQrShot }

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, spacing } }) => ({
  card: { alignItems: 'center', gap: spacing[6], padding: spacing[6], backgroundColor: colors.system[50] },
  rounded: { borderRadius: borderRadius['2xl'] },
  code: { width: 240, height: 240, maxWidth: '100%' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing[3], alignSelf: 'stretch' },
  shot: { position: 'absolute', top: 0, left: 0, right: 0 },
}))
