import { makeStyles } from '@kuvo/ui-theme'
import { BlurView, type BlurViewProps } from 'expo-blur'
import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { BlobGradient } from './BlobGradient'
import { blobs } from './blobs'

interface GlassBackgroundProps extends Pick<BlurViewProps, 'tint'> {
  blurIntensity: number
  children?: ReactNode
}

/** Soft lights that drift behind glass, with the screen's content over them. */
export function GlassBackground({ tint, blurIntensity, children }: GlassBackgroundProps) {
  const { width, height } = useWindowDimensions()
  const styles = useStyles()
  return (
    <View style={styles.ground}>
      <View aria-hidden style={styles.light}>
        {blobs.map((blob) => (
          <BlobGradient key={blob.id} {...blob} width={width} height={height} diag={Math.hypot(width, height)} />
        ))}
        <BlurView tint={tint} intensity={blurIntensity} style={StyleSheet.absoluteFill} />
      </View>
      {children}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { colors } }) => ({
  ground: { flex: 1, backgroundColor: colors.kuvo[900] },
  light: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
}))
