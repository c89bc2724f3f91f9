/*
 * Shows a merchant's logo in a square frame, or an icon when there is no address or loading has
 * failed. A failure does two things: it switches to the icon and sends an error to the session
 * monitor.
 */
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { Icon, IconName } from '@kuvo/ui-kit'
import { usePictureFailure } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface MerchantLogoProps {
  logoImage?: string | null
  storeName: string
  allySlug?: string
  style?: StyleProp<ViewStyle>
}

/** A logo that is missing, or doesn't load, leaves its place to a sign. */
export function MerchantLogo({ logoImage, storeName, allySlug, style }: MerchantLogoProps) {
  const styles = useStyles()
  // Null, undefined and blank strings all become empty, which leads to the icon without a load or
  // a report.
  const address = logoImage?.trim() ?? ''
  const [hasFailed, markFailure] = usePictureFailure(address)
  // The report carries the address as it was given, not trimmed, and writes the word 'undefined'
  // for a value that is absent.
  function reportFailure() {
    markFailure()
    AppSessionMonitor.captureException(new Error(`Failed to load merchant logo for store: ${storeName}`), {
      extra: { logoUrl: logoImage ?? 'undefined', merchantSlug: allySlug ?? 'undefined' },
    })
  }
  return (
    <View style={[styles.frame, style]}>
      {address && !hasFailed ? (
        <Image
          testID="merchant-logo"
          source={{ uri: address }}
          contentFit="contain"
          onError={reportFailure}
          style={styles.fill}
        />
      ) : (
        <View style={[styles.fill, styles.fallback]}>
          <Icon name={IconName.Image} size={32} />
        </View>
      )}
    </View>
  )
}

/**
 * Picture and icon both use `fill`, so the frame keeps its 76 by 76 whichever is shown.
 */
const useStyles = makeStyles((theme) => ({
  frame: {
    width: 76,
    height: 76,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRound12,
  },
  fill: { width: '100%', height: '100%' },
  fallback: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.color.background.neutral.weak },
}))
