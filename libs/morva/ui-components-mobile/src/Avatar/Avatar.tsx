/*
 * Fills a round frame with an icon, a picture or initials. The three variants pass the props they
 * don't use on to `Frame`, which sets measures, border and fill; the picture variant alone keeps
 * state, namely whether its picture has failed.
 */
import { usePictureFailure } from '@kuvo/ui-primitives'
import { getInitials } from '@kuvo/util-text-format'
import { type ImageProps, Image as Picture } from 'expo-image'
import { StyleSheet } from 'react-native'
import { Icon } from '../Icon'
import { Interactive } from '../Interactive'
import { Frame, type FrameProps, iconSizes } from './Frame'

interface AvatarIconProps extends FrameProps {
  icon?: string
}

/**
 * `size` and `color` are taken out because the glyph needs them as well as the frame: 'md' puts a
 * 24 icon in a 48 frame.
 */
function AvatarIcon({ icon, size = 'md', color = 'interactive', ...rest }: AvatarIconProps) {
  return (
    <Frame size={size} color={color} {...rest}>
      {icon && <Icon name={icon} size={iconSizes[size]} color={color} />}
    </Frame>
  )
}

interface AvatarImageProps extends FrameProps {
  source: ImageProps['source']
}

function AvatarImage({ source, size = 'md', ...rest }: AvatarImageProps) {
  // The failure belongs to the picture: the same address in a new record keeps the warning,
  // another address brings a new try.
  const [hasFailed, reportFailure] = usePictureFailure(source)
  return (
    <Frame size={size} {...rest}>
      {hasFailed ? (
        <Icon name="warning" size={iconSizes[size]} color="danger" />
      ) : (
        <Picture source={source} onError={reportFailure} accessibilityLabel="avatar-image" style={styles.picture} />
      )}
    </Frame>
  )
}

interface AvatarInitialsProps extends FrameProps {
  name: string
}

/**
 * `size` passes through to the frame only; the letters stay 'large' in each size.
 */
function AvatarInitials({ name, color = 'interactive', ...rest }: AvatarInitialsProps) {
  return (
    <Frame color={color} {...rest}>
      <Interactive variant="large" color={color}>
        {getInitials(name)}
      </Interactive>
    </Frame>
  )
}

export const Avatar = { Icon: AvatarIcon, Initials: AvatarInitials, Image: AvatarImage }

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } })
