export { IconName } from '@kuvo/ui-icons'
export { ColorCategoryNames, ColorIntensityNames, DarkTheme, LightTheme } from '@kuvo/ui-theme'
export { fontUnitPercentageToPixels } from '@kuvo/util-text-format'
export {
  AnimatedText,
  type AnimatedTextHandle,
  AnimatedView,
  type FadeAnimation,
  useAnimatedTextRef,
} from './Animated/AnimatedView'
export { Avatar } from './Avatar/Avatar'
export { Button, type ButtonProps } from './Button/Button'
export { ButtonSizes, ButtonTypographySizeMap, ContainerStyle, LoaderSizeMap } from './Button/sizes'
export { Checkbox } from './Checkbox'
export { Input, Wrapper } from './compactInput'
export { Divider } from './Divider'
export { Form } from './Form/Form'
export { Header } from './Header'
export { Icon } from './Icon'
export { Interactive } from './Interactive'
export { Loader } from './Loader'
export { Logo } from './Logo'
export { Text } from './Text'
