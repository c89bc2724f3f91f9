import { type KuvoTheme, useTheme } from '@kuvo/ui-theme'
import { type ColoredTextProps, ThemedText } from './ThemedText'

type Fonts = KuvoTheme['font']

interface VariantProps<Group extends keyof Fonts> extends ColoredTextProps {
  variant?: keyof Fonts[Group]
}

function Display({ variant = 'default', ...rest }: VariantProps<'display'>) {
  return <ThemedText font={useTheme().font.display[variant]} intensity="strong" {...rest} />
}

function Title({ variant = 'body', ...rest }: VariantProps<'title'>) {
  const role = variant === 'screen' ? 'heading' : undefined
  return <ThemedText role={role} font={useTheme().font.title[variant]} intensity="strong" {...rest} />
}

function Body({ variant = 'default', ...rest }: VariantProps<'body'>) {
  return <ThemedText font={useTheme().font.body[variant]} {...rest} />
}

function Legal({ variant = 'default', ...rest }: VariantProps<'legal'>) {
  return <ThemedText font={useTheme().font.legal[variant]} {...rest} />
}

export const Text = { Display, Title, Body, Legal }
