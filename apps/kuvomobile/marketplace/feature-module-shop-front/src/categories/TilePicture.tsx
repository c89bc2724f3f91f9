import { Icon, IconName } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { useState } from 'react'
import { View } from 'react-native'

/** Fills a small tile. An icon stands in until the picture is there, and for one that never comes. */
export function TilePicture({ address }: { address?: string | null }) {
  const styles = useStyles()
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')
  const isMissing = !address || state === 'failed'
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

const useStyles = makeStyles(() => ({
  picture: { width: '100%', height: '100%' },
  hidden: { opacity: 0 },
  substitute: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
}))
