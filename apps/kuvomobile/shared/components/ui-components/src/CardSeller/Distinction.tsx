import { Icon, Text } from '@kuvo/ui-kit'
import { TouchArea } from '@kuvo/ui-primitives'
import { getTextColor } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Touchable, type TouchableProps } from '../Touchable/Touchable'
import { ModalSellerTop } from './ModalSellerTop'

const IMAGES = {
  laurelLeft: require('../assets/laurel-left.png'),
  laurelRight: require('../assets/laurel-right.png'),
}

interface DistinctionProps extends Omit<TouchableProps, 'children' | 'onPress'> {
  isOnColor?: boolean
  /** Hears the press; the explanation opens either way. */
  onPress?: () => void
  modalTestID: string
}

/** “Top seller” between two laurel branches; a press explains it. */
export function Distinction({ isOnColor = false, onPress, modalTestID, ...rest }: DistinctionProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'card-seller' })
  const [isOpen, setIsOpen] = useState(false)
  const color = isOnColor ? 'contrast' : 'info'
  const laurel = { contentFit: 'fill', tintColor: getTextColor(color, '700'), style: styles.laurel } as const
  return (
    <>
      <Touchable
        {...rest}
        onPress={() => {
          onPress?.()
          setIsOpen(true)
        }}
      >
        <TouchArea />
        <View style={styles.laurels}>
          <Image source={IMAGES.laurelLeft} {...laurel} />
          <Text.Interactive color={color} intensity="700">
            {t('is-top')}
          </Text.Interactive>
          <Image source={IMAGES.laurelRight} {...laurel} />
        </View>
        <Icon name="info" size={16} color={isOnColor ? 'contrast' : 'neutral'} />
      </Touchable>
      <ModalSellerTop testID={modalTestID} isVisible={isOpen} onPress={() => setIsOpen(false)} />
    </>
  )
}

const styles = StyleSheet.create({
  laurels: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, flexShrink: 1 },
  laurel: { width: 11, height: 20 },
})
