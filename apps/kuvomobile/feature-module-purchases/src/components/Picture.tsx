import { Icon } from '@kuvo/ui-kit'
import { usePictureFailure } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { View } from 'react-native'

interface PictureProps {
  uri?: string | null
  /** Products stand in a small arch, a merchant's logo in a square. */
  isLogo?: boolean
  hasFrame?: boolean
}

/** 64 × 64, with an icon where there is no picture or it doesn't load. */
export function Picture({ uri, isLogo = false, hasFrame = false }: PictureProps) {
  const styles = useStyles()
  const [hasFailed, reportFailure] = usePictureFailure(uri)
  return (
    <View style={[styles.box, isLogo ? styles.logo : styles.arch, hasFrame && styles.framed]}>
      {uri && !hasFailed ? (
        <Image source={{ uri }} contentFit="cover" onError={reportFailure} style={styles.picture} />
      ) : (
        <Icon name="image" size={40} intensity="400" />
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  box: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: theme.uiKit.colors.neutral[100],
  },
  logo: { borderRadius: 16 },
  arch: { borderRadius: 12, borderTopLeftRadius: 32, borderTopRightRadius: 32 },
  framed: {
    borderWidth: 1,
    borderColor: theme.uiKit.colors.neutral[200],
    backgroundColor: theme.uiKit.colors.system[50],
  },
  picture: { width: '100%', height: '100%' },
}))
