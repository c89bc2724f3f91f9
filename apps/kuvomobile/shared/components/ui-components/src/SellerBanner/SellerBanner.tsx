/*
 * Draws a pressable banner with a round store logo and, beside it, whatever the caller passes as
 * children. The children decide whether there is a banner at all, while a missing logo only brings
 * in a common picture. The texts lie in a wrapping row, so several short pieces read on like one
 * line.
 */
import { Image } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { Installation } from '@kuvo/util-environment'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Touchable } from '../Touchable/Touchable'

interface SellerBannerProps {
  /** Nothing is drawn without them. */
  children?: ReactNode
  /** The store's logo; empty for the common one. */
  imageURL?: string
  onPress?: () => void
}

/**
 * Begins with a slash because it is appended to `STATIC_IMAGES_URL` as it stands.
 */
const placeholder = '/co/kuvo-placeholder.png?format=auto&width=410'

export function SellerBanner({ children, imageURL, onPress }: SellerBannerProps) {
  const styles = useStyles()
  // Comes after `useStyles`, since hooks have to run in the same order at every render. Only falsy
  // children count as none: an element that itself renders nothing still gets a banner around it.
  if (!children) return null
  return (
    <Touchable activeOpacity={0.5} onPress={onPress} style={styles.banner}>
      <View style={styles.seller}>
        <Image
          source={{ uri: imageURL || `${Installation.STATIC_IMAGES_URL}${placeholder}` }}
          contentFit="contain"
          style={styles.logo}
        />
        <View style={styles.texts}>{children}</View>
      </View>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  banner: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: theme.ColorBackgroundBaseStrong,
  },
  seller: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  logo: {
    width: 40,
    height: 40,
    marginRight: 12,
    borderWidth: 1,
    borderRadius: theme.BorderRadiusRoundFull,
    borderColor: theme.ColorBorderBaseWeak,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
}))
