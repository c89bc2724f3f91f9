import { Box, Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

/** Holds the place of a small card; two fill a row. */
export function CardSkeleton({ style, ...rest }: ComponentProps<typeof Box>) {
  const styles = useStyles()
  return (
    <Box rounded={16} {...rest} style={[styles.frame, style]}>
      <Skeleton style={styles.top} />
      <View style={styles.content}>
        <Skeleton rounded="full" style={styles.pill} />
        <Skeleton rounded="full" style={styles.pill} />
        <Skeleton rounded="full" style={styles.largePill} />
      </View>
    </Box>
  )
}

const useStyles = makeStyles((theme) => ({
  frame: { width: '48%', justifyContent: 'flex-end', borderWidth: 1, borderColor: theme.ColorBorderBaseWeak },
  top: { width: '100%', height: theme.Size64, borderRadius: theme.Spacing16 },
  content: { gap: theme.Spacing4, padding: theme.Spacing12 },
  pill: { width: '100%', height: theme.Size16 },
  largePill: { width: '50%', height: theme.Size24, marginTop: theme.Spacing8 },
}))
