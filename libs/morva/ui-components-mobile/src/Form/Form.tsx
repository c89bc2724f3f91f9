import { type ColorCategoryName, FieldFrame, FieldMessage, makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import { Icon } from '../Icon'
import { Text } from '../Text'
import type { ColoredTextProps } from '../ThemedText'

type Box = ComponentProps<typeof View>

function Root({ style, ...rest }: Box) {
  return <View {...rest} style={[useStyles().root, style]} />
}

/** One field: its label, its control and its messages. */
function FormItem({ style, ...rest }: Box) {
  return <View {...rest} style={[useStyles().item, style]} />
}

function FormLabel(props: ColoredTextProps) {
  return <Text.Title variant="group" {...props} />
}

interface FormControlProps extends ComponentProps<typeof FieldFrame> {
  colorScheme?: 'neutral' | 'danger'
}

function FormControl({ colorScheme = 'neutral', ...rest }: FormControlProps) {
  return <FieldFrame status={colorScheme === 'danger' ? 'error' : 'active'} {...rest} />
}

interface FormMessageProps extends Omit<ColoredTextProps, 'children'> {
  /** “neutral” for a hint; an error otherwise. */
  color?: ColorCategoryName
  children?: ReactNode
}

/** Says what to do, directly under the field; takes no place while there is nothing to say. */
function FormMessage({ color = 'danger', children, ...rest }: FormMessageProps) {
  if (!children) return null
  const isError = color === 'danger'
  return (
    <FieldMessage errorIcon={isError && <Icon name="error" size={16} color="danger" accessibilityLabel={undefined} />}>
      <Text.Body color={color} intensity={color === 'neutral' ? 'weak' : 'default'} {...rest}>
        {children}
      </Text.Body>
    </FieldMessage>
  )
}

const useStyles = makeStyles((theme) => ({
  root: { gap: theme.spacing[16] },
  item: { gap: theme.spacing[8] },
}))

export const Form = { Root, FormItem, FormLabel, FormControl, FormMessage }
