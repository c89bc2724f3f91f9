import { Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View, type ViewProps } from 'react-native'

interface LoadingOverlayProps extends Omit<ViewProps, 'children'> {
  title?: string
}

/** Over a screen while it can't be used; what lies behind shines through. */
export function LoadingOverlay({ title, style, ...rest }: LoadingOverlayProps) {
  return (
    <View aria-live="polite" {...rest} style={[useStyles().layer, style]}>
      <Loader testID="test-loader" onDark />
      {title ? (
        <Text.Title variant="group" intensity="50">
          {title}
        </Text.Title>
      ) : null}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing16,
    opacity: 0.8,
    backgroundColor: theme.color.stroke.neutral.strong,
  },
}))
