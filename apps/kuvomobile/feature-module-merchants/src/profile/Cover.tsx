import { usePictureFailure } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { View } from 'react-native'
import { MerchantFallbackImage } from '../assets/pictures'
import { useScreenContext } from './ScreenContext'

/** The merchant's picture, with the page's panel over its lower edge. */
export function Cover() {
  const styles = useStyles()
  const { merchantData, imageHeight, isMerchantDataLoading } = useScreenContext()
  const address = merchantData?.coverUrl ?? ''
  const [hasFailed, reportFailure] = usePictureFailure(address)
  const source = address && !hasFailed ? { uri: address } : MerchantFallbackImage
  return (
    <View style={[styles.area, { height: imageHeight }]}>
      {!isMerchantDataLoading && (
        <Image
          source={source}
          contentFit="cover"
          contentPosition="bottom"
          onError={reportFailure}
          style={styles.fill}
        />
      )}
      <View style={styles.panel} />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  area: { justifyContent: 'flex-end', overflow: 'hidden', backgroundColor: theme.color.background.info.weak },
  fill: { position: 'absolute', inset: 0 },
  panel: {
    height: theme.Spacing24,
    borderTopLeftRadius: theme.BorderRadiusRound24,
    borderTopRightRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundBaseWeakest,
  },
}))
