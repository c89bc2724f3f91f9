import { FieldColumn, FieldFrame, type FieldFrameProps, FieldMessage } from '@kuvo/ui-primitives'
import { type ColorCategoryName, makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import { Text } from '../Text'
import type { ColoredTextProps } from '../ThemedText'

type Box = ComponentProps<typeof View>

function Root({ style, ...rest }: Box) {
  return <View {...rest} style={[useStyles().root, style]} />
}

function FormLabel(props: ColoredTextProps) {
  return <Text.Title {...props} />
}

interface FormControlProps extends FieldFrameProps {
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
  return (
    <FieldMessage isError={color === 'danger'}>
      <Text.Body color={color} intensity={color === 'neutral' ? 'weak' : 'default'} {...rest}>
        {children}
      </Text.Body>
    </FieldMessage>
  )
}

const useStyles = makeStyles((theme) => ({ root: { gap: theme.spacing[16] } }))

export const Form = { Root, FormItem: FieldColumn, FormLabel, FormControl, FormMessage }
