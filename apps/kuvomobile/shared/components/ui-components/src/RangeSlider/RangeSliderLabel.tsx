/*
 * Draws a text or number on one line in a padded, rounded box; the caller's style comes last and
 * can override the box's own.
 */
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

interface RangeSliderLabelProps extends ComponentProps<typeof View> {
  /**
   * A number is printed as it stands, so units and separators have to be put in by the caller.
   */
  text: string | number
}

/** The bubble over a slider's thumb. */
export function RangeSliderLabel({ text, style, ...rest }: RangeSliderLabelProps) {
  return (
    <View {...rest} style={[useStyles().bubble, style]}>
      <Typography variant="CaptionSmDefault" color="ColorTextInvertDefault" numberOfLines={1}>
        {text}
      </Typography>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  bubble: { padding: 16, borderRadius: 8, backgroundColor: theme.ColorBackgroundInvertDefault },
}))
