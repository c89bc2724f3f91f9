/*
 * Draws a bordered card with a map picture behind an icon, a title, a description and a link. The
 * press is handed straight to the caller, who decides where it leads.
 */
import { Touchable } from '@kuvo/ui-components'
import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { TouchArea } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { MapImage } from '../assets/pictures'

/** Invites to the merchant's stores; only its last line can be pressed. */
export function BuyInPersonSection({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.buy-in-person-section' })
  const styles = useStyles()
  // The picture stands first because later siblings are drawn over earlier ones; moved further
  // down, it would cover the texts.
  return (
    <View style={styles.card}>
      <Image source={MapImage} contentFit="cover" style={styles.map} />
      <View>
        <Icon name="distance" size="sm" color="ColorIconBaseStrong" />
      </View>
      <Typography role="heading" variant="HeadlineSmStrong" color="ColorTextBaseStrong">
        {t('title')}
      </Typography>
      <Typography variant="CaptionSmDefault" style={styles.description}>
        {t('description')}
      </Typography>
      <Touchable role="link" onPress={onPress}>
        <TouchArea />
        <Typography variant="ActionSmUnderlined" color="ColorTextPrimaryDefault">
          {t('cta-text')}
        </Typography>
      </Touchable>
    </View>
  )
}

/**
 * Positioned absolutely with `inset: 0`, the map fills the card without adding to its height,
 * which comes from the texts and the padding. `overflow` cuts the picture off at the round
 * corners.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    alignItems: 'center',
    gap: theme.Spacing8,
    paddingVertical: theme.Spacing32,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRound24,
  },
  map: { position: 'absolute', inset: 0 },
  description: { width: '70%', textAlign: 'center' },
}))
