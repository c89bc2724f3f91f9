export { IconName } from '@kuvo/ui-icons'
export { Avatar, AvatarImage, getNameInitials } from './Avatar/Avatar'
export {
  AvatarColorScheme,
  AvatarSize,
  iconColorMapper,
  iconSizeMapper,
  textColorMapper,
  typographyVarientMapper,
} from './Avatar/vocabulary'
export { Button, type ButtonProps } from './Button/Button'
export { buildChildrenWithIndex } from './Button/buildChildrenWithIndex'
export { Header } from './Button/Header'
export { NavigationButton } from './Button/NavigationButton'
export {
  ComponentBehavior,
  ComponentColorScheme,
  ComponentSize,
  ComponentStyleVariant,
  ComponentToggleState,
} from './foundations/vocabulary'
export { Icon, type IconProps } from './Icon/Icon'
export { IconColor, IconSize } from './Icon/vocabulary'
export { Image, type ImageProps } from './Image/Image'
export { Images } from './Image/Images'
export { Input, InputHelperText, InputIcon, InputLabel, type InputProps, InputSize } from './Input/Input'
export { PHONE_OPTIONS, PhoneInput } from './Input/PhoneInput'
export { Box } from './layout/Box'
export { Card } from './layout/Card'
export { Chip } from './layout/Chip'
export { ProgressBar } from './layout/ProgressBar'
export { Skeleton } from './layout/Skeleton'
export { TabPanel } from './layout/TabPanel'
export { Transition } from './layout/Transition'
export { Modal } from './Modal/Modal'
export { ModalMode } from './Modal/ModalFrame'
export { ModalContext, type ModalOptions, ModalProvider } from './Modal/ModalProvider'
export {
  Alert,
  AlertDescription,
  AvatarColorSchemeMatch,
  ColorScheme,
  getAlertTheme,
  IconDefaultMatch,
} from './status/Alert'
export { Badge } from './status/Badge'
export { Tag } from './status/Tag'
export { getBorderTheme, getIconTheme, ToastContext, ToastIcon } from './status/ToastIcon'
export { Toggle } from './Toggle/Toggle'
export { IconPosition, useIconPosition } from './Toggle/useIconPosition'
export { Bold, Typography, type TypographyProps } from './Typography/Typography'
export { TypographyColor, TypographyVariant } from './Typography/vocabulary'
