/*
 * Shows a category as a pressable tile, with a picture in a rounded box and a label of up to two
 * lines below. The tile leaves pressing to the props it passes on, while `Picture` keeps track of
 * its own loading and decides between image and icon.
 */
import { Touchable, type TouchableProps } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { useState } from 'react'
import { View } from 'react-native'

/**
 * Style and opacity are left out because the tile sets them itself, after the spread props.
 */
interface CategoryItemProps extends Omit<TouchableProps, 'children' | 'style' | 'activeOpacity'> {
  iconUrl?: string
  label: string
}

export function CategoryItem({ iconUrl, label, ...rest }: CategoryItemProps) {
  const styles = useStyles()
  return (
    <Touchable {...rest} activeOpacity={0.7} style={styles.tile}>
      <View style={styles.box}>
        <Picture address={iconUrl} />
      </View>
      <Text.Interactive align="center" numberOfLines={2} style={styles.label}>
        {label}
      </Text.Interactive>
    </Touchable>
  )
}

/** An icon stands in until the picture is there, and for one that never comes. */
function Picture({ address }: { address?: string }) {
  const styles = useStyles()
  // Moves on from `loading` when the image reports back, to `loaded` or `failed`.
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')
  // An empty address counts as missing too, so no image is asked for and the icon stays.
  const isMissing = !address || state === 'failed'
  // While loading, the image is already mounted but transparent: without it nothing would be
  // fetched and `onLoad` would never come. The icon lies over it until then.
  return (
    <>
      {!isMissing && (
        <Image
          source={{ uri: address }}
          contentFit="cover"
          onLoad={() => setState('loaded')}
          onError={() => setState('failed')}
          style={[styles.picture, state === 'loading' && styles.hidden]}
        />
      )}
      {(isMissing || state === 'loading') && (
        <View style={styles.substitute}>
          <Icon name={IconName.Image} />
        </View>
      )}
    </>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size }, ...theme }) => ({
  tile: { width: 70, alignItems: 'center', justifyContent: 'center', gap: theme.Spacing8 },
  box: {
    width: size[56],
    height: size[56],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.md,
    backgroundColor: colors.kuvo[50],
    overflow: 'hidden',
  },
  picture: { width: size[56], height: size[56], borderRadius: borderRadius.md },
  hidden: { opacity: 0 },
  substitute: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  label: { width: '100%' },
}))
