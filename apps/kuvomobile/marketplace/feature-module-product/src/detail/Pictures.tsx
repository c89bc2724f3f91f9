import { NavigationDots, ProductImageZoomModal, Touchable, usePages, WINDOW_WIDTH } from '@kuvo/ui-components'
import { Image } from '@kuvo/ui-components-mobile-legacy'
import { Icon, Text } from '@kuvo/ui-kit'
import { colors, makeStyles } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FlatList, View } from 'react-native'

interface PicturesProps {
  images: readonly { id: string; imageUrl: string }[]
}

/** A product's pictures in their niche; each opens to be looked at closely. */
export function Pictures({ images }: PicturesProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details' })
  const styles = useStyles()
  const [zoomed, setZoomed] = useState<number>()
  const addresses = images.map(({ imageUrl }) => imageUrl).filter(Boolean)
  const shown = addresses.length > 0 ? addresses : ['']
  const { position, turnTo, listProps } = usePages({ pageWidth: WINDOW_WIDTH, count: shown.length })

  // Another colour begins with its first picture.
  const begin = useEffectEvent(() => turnTo(0, false))
  const all = shown.join()
  useEffect(() => {
    if (all) begin()
  }, [all])

  return (
    <View>
      <FlatList
        {...listProps}
        data={shown}
        keyExtractor={(address, index) => `${index} ${address}`}
        renderItem={({ item: address, index }) => (
          <View style={styles.page}>
            <Touchable
              role={address ? 'button' : 'img'}
              aria-label={address ? t('picture', { number: index + 1, total: shown.length }) : t('no-picture')}
              activeOpacity={0.9}
              disabled={!address}
              onPress={() => setZoomed(index)}
              style={styles.niche}
            >
              <LinearGradient colors={sky} style={styles.picture}>
                {address ? (
                  <Image source={{ uri: address }} placeholderSize="xxl" contentFit="cover" style={styles.picture} />
                ) : (
                  <View style={[styles.picture, styles.none]}>
                    <Icon name="image" size={40} color="neutral" intensity="600" />
                    <Text.Body intensity="600">{t('no-picture')}</Text.Body>
                  </View>
                )}
              </LinearGradient>
            </Touchable>
          </View>
        )}
      />
      {shown.length > 1 && <NavigationDots count={shown.length} position={position} style={styles.dots} />}
      {zoomed !== undefined && (
        <ProductImageZoomModal
          isVisible
          images={addresses}
          initialIndex={zoomed}
          onClose={() => setZoomed(undefined)}
        />
      )}
    </View>
  )
}

const sky = [colors.kuvo[100], colors.orange[50]] as const
/** As wide as the page between its margins. */
const NICHE = WINDOW_WIDTH - 48

const useStyles = makeStyles((theme) => ({
  page: { width: WINDOW_WIDTH, alignItems: 'center' },
  niche: {
    width: NICHE,
    height: Math.min(NICHE * 0.84, 420),
    borderRadius: theme.BorderRadiusRound24,
    borderTopLeftRadius: NICHE / 2,
    borderTopRightRadius: NICHE / 2,
    overflow: 'hidden',
    outlineOffset: -4,
  },
  picture: { width: '100%', height: '100%', backgroundColor: 'transparent' },
  none: { alignItems: 'center', justifyContent: 'center', gap: theme.Spacing8 },
  dots: { marginTop: theme.Spacing12 },
}))
