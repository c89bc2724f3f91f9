import { LivingView } from '@kuvo/ui-theme'
import { useId } from 'react'
import { StyleSheet } from 'react-native'
import { Circle, Defs, RadialGradient, Stop, Svg } from 'react-native-svg'
import type { Blob } from './blobs'
import { useGlassBackgroundAnimation } from './useGlassBackgroundAnimation'

type BlobGradientProps = Blob & Record<'width' | 'height' | 'diag', number>

/** One light, drawn once and moved as a whole. */
export function BlobGradient(props: BlobGradientProps) {
  const { color, alpha } = props
  const { side, movement } = useGlassBackgroundAnimation(props)
  const id = useId()
  return (
    <LivingView style={[styles.blob, { width: side, height: side }, movement]}>
      <Svg width={side} height={side} viewBox="0 0 2 2">
        <Defs>
          <RadialGradient id={id} cx="50%" cy="50%" r="50%">
            <Stop offset="0%" stopColor={color} stopOpacity={alpha} />
            <Stop offset="100%" stopColor={color} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={1} cy={1} r={1} fill={`url(#${id})`} />
      </Svg>
    </LivingView>
  )
}

const styles = StyleSheet.create({ blob: { position: 'absolute', top: 0, left: 0 } })
