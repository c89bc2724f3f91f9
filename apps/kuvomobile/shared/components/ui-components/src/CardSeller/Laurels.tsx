import { Text } from '@kuvo/ui-kit'
import { getTextColor } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

const IMAGES = {
  laurelLeft: require('../assets/laurel-left.png'),
  laurelRight: require('../assets/laurel-right.png'),
}

/** “Top seller” between two laurel branches. */
export function Laurels({ color }: { color: 'contrast' | 'info' }) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'card-seller' })
  const ink = getTextColor(color, '700')
  return (
    <View style={styles.row}>
      <Image source={IMAGES.laurelLeft} contentFit="fill" tintColor={ink} style={styles.laurel} />
      <Text.Interactive color={color} intensity="700">
        {t('is-top')}
      </Text.Interactive>
      <Image source={IMAGES.laurelRight} contentFit="fill" tintColor={ink} style={styles.laurel} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, flexShrink: 1 },
  laurel: { width: 11, height: 20 },
})
