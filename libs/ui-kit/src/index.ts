export { IconName } from '@kuvo/ui-icons'
export { announce } from '@kuvo/ui-primitives'
export {
  borderRadius,
  ColorIntensityNames,
  colors,
  fontFamily,
  fontSize,
  fontWeight,
  size,
  spacing,
  UiKitColorCategoryNames as ColorCategoryNames,
  uiKitTheme,
} from '@kuvo/ui-theme'
export { Avatar } from './avatar/Avatar'
export { type AvatarColor, AvatarColors, type AvatarSize, AvatarSizes } from './avatar/tokens'
export { Badge, type BadgeVariant, badgeVariants, getVariantStyle } from './badge/Badge'
export { Banner, type BannerProps, type BannerType, BannerTypes } from './banner/Banner'
export { BottomSheet, type BottomSheetProps } from './bottom-sheet/BottomSheet'
export {
  BottomSheetModalComponent,
  type BottomSheetModalComponentProps,
} from './bottom-sheet/BottomSheetModalComponent'
export { useSheetAttention } from './bottom-sheet/useSheetAttention'
export { Button, type ButtonProps } from './button/Button'
export { NavButton, type NavButtonProps } from './button/NavButton'
export { AspectRatio, ratioMap } from './card/AspectRatio'
export { Card, CardContent } from './card/Card'
export { Checkbox, type CheckboxProps } from './checkbox/Checkbox'
export { CodeInput, type CodeInputProps } from './code-input/CodeInput'
export { Header } from './header/Header'
export { Icon, type IconProps } from './icon/Icon'
export { SilentIcons } from './icon/SilentIcons'
export { BottomSheetInput, BottomSheetInputSizes, BottomSheetInputStatuses } from './input/BottomSheetInput'
export { Input } from './input/Input'
export { type InputProps, InputSizes, type InputStatus, InputStatuses } from './input/inputWith'
export {
  getLoaderColor,
  Loader,
  type LoaderProps,
  LoaderSizes,
  LoaderSizeToPx,
  LoaderSizeToStrokeWidth,
} from './loader/Loader'
export { Logo, logoHeightStyles, logoSizes } from './logo/Logo'
export { RadioButton, type RadioButtonProps } from './radio-button/RadioButton'
export type { SelectEntry, SelectItem } from './select/items'
export { Select, type SelectProps } from './select/Select'
export { SelectSizes } from './select/triggers'
export { SnackbarProvider } from './snackbar/SnackbarProvider'
export { type SnackbarItem, type SnackbarOptions, snackbar, snackbarManager } from './snackbar/snackbarManager'
export { TabsBadgeVariant, TabsOrientation, TabsVariant, useTabsContext, useTabsListContext } from './tabs/context'
export { Tabs, type TabsProps } from './tabs/Tabs'
export { TAG_COLOR, Tag, type TagProps, TagStyled, type TagType, tagTypes } from './tag/Tag'
export { Text, type TextProps } from './text/Text'
export { Tooltip, type TooltipProps } from './tooltip/Tooltip'
