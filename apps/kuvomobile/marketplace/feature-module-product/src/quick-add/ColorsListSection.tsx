import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { useTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { Swatches } from '../choices/Swatches'

export function ColorsListSection(props: ComponentProps<typeof Swatches>) {
  const theme = useTheme()
  const { colors, selectedColor } = props
  return (
    <View style={{ gap: theme.Spacing12 }}>
      <Typography variant="TitleMdStrong">{colors[0]?.label}</Typography>
      <Swatches {...props} />
      {selectedColor ? (
        <Typography variant="TitleMdDefault" color="ColorTextBaseWeak">
          {selectedColor}
        </Typography>
      ) : null}
    </View>
  )
}
