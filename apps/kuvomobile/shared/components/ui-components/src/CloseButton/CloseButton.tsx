import { Icon, type IconProps } from '@kuvo/ui-kit'
import { ButtonSurface, type ButtonSurfaceProps } from '@kuvo/ui-primitives'

interface CloseButtonProps
  extends Pick<IconProps, 'color' | 'rawColor'>,
    Pick<ButtonSurfaceProps, 'accessibilityLabel' | 'onPress' | 'style' | 'testID'> {}

/** The cross of a dialog, a message or a hint. */
export function CloseButton({ color, rawColor, ...rest }: CloseButtonProps) {
  const cross = <Icon name="close" color={color} rawColor={rawColor} />
  return (
    <ButtonSurface label={cross} activeOpacity={0.6} {...rest}>
      {cross}
    </ButtonSurface>
  )
}
