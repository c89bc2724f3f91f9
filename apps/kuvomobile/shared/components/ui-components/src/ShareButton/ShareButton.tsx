/*
 * Draws a small icon button. Defaults stand before the spreads, so a caller can replace the colour
 * scheme, the label or the icon's props, while `style` is merged over the button's own.
 */
import { Button, type ButtonProps, Icon, type IconProps } from '@kuvo/ui-components-mobile-legacy'
import { StyleSheet } from 'react-native'

interface ShareButtonProps extends ButtonProps {
  iconProps?: Partial<IconProps>
}

/** The caller's `onPress` shares. */
export const ShareButton = ({ iconProps, style, ...rest }: ShareButtonProps) => (
  <Button colorScheme="neutral" accessibilityLabel="share-button" {...rest} style={[styles.button, style]}>
    <Icon name="share-network" size="xs" color="ColorIconNewDefault" {...iconProps} />
  </Button>
)

/**
 * `paddingHorizontal` is set as well because it takes precedence over `padding` in React Native.
 */
const styles = StyleSheet.create({
  button: { width: 24, height: 24, minHeight: 24, padding: 0, paddingHorizontal: 0, borderRadius: 8 },
})
