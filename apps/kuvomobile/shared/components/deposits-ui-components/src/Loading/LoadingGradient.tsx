import { TemporaryColors } from '@kuvo/ui-components'
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

const { CFBackground, CFBackgroundStronger, CFBackgroundStrongest } = TemporaryColors

/** A whole screen in the financing company's light, for what waits or has ended. */
export function LoadingGradient({ children, ...rest }: Partial<LinearGradientProps>) {
  return (
    <LinearGradient
      colors={[CFBackground, CFBackgroundStronger, CFBackgroundStrongest]}
      // Other colours may be fewer.
      locations={rest.colors ? undefined : [0.02, 0.71, 1]}
      start={{ x: 0.86, y: 0.06 }}
      end={{ x: 0.2, y: 1 }}
      style={styles.fill}
      {...rest}
    >
      <SafeAreaView style={styles.fill}>{children}</SafeAreaView>
    </LinearGradient>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
