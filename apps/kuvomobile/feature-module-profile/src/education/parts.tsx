/*
 * Small pieces shared by the bodies of the educational pages. Description and disclaimer accept
 * missing content, so callers need no check of their own.
 */
import { Typography, type TypographyProps } from '@kuvo/ui-components-mobile-legacy'
import { KuvoV2Light, makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

/**
 * The props come last, so a caller can replace the defaults: `Disclaimer` passes a smaller
 * `variant` this way.
 */
export const Words = (props: TypographyProps) => <Typography theme={KuvoV2Light} variant="BodyMdDefault" {...props} />

/** A text is drawn as one; an element stays what it is. */
export const Description = ({ children }: { children?: ReactNode }) =>
  typeof children === 'string' && children ? <Words color="ColorTextBaseDefault">{children}</Words> : children

export const Line = () => <View style={useStyles().line} />

export function Disclaimer({ children }: { children?: string }) {
  const styles = useStyles()
  // Returns only after the hook above, because hooks have to run in the same order on each render.
  if (!children) return null
  return (
    <View style={styles.disclaimer}>
      <Line />
      <Words variant="BodySmDefault" color="ColorTextBaseDefault">
        {children}
      </Words>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  line: { width: '100%', height: 1, backgroundColor: theme.ColorBackgroundBaseStrongest },
  disclaimer: { gap: theme.Spacing16 },
}))
