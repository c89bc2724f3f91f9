import { Touchable, type TouchableProps } from '@kuvo/ui-components'
import { Icon as NamedIcon, Typography, type TypographyProps } from '@kuvo/ui-components-mobile-legacy'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface Block {
  children: ReactNode
}

export function Card({ disabled, children }: Block & { disabled: boolean }) {
  const styles = useStyles()
  return <View style={[styles.card, disabled && styles.faded]}>{children}</View>
}

export const Header = ({ children }: Block) => <View style={useStyles().apart}>{children}</View>

export const Main = ({ children }: Block) => <View style={useStyles().apart}>{children}</View>

export const Content = ({ children }: Block) => <View style={useStyles().content}>{children}</View>

export const Label = (props: TypographyProps) => (
  <Typography variant="BodySmDefault" color="ColorTextBaseWeak" {...props} />
)

export const Title = (props: TypographyProps) => (
  <Typography variant="TitleLgDefault" color="ColorTextBaseStrong" {...props} />
)

export const Subtitle = (props: TypographyProps) => (
  <Typography variant="TitleMdDefault" color="ColorTextBaseDefault" {...props} />
)

export const IconWrapper = (props: TouchableProps) => <Touchable {...props} style={useStyles().icon} />

export const Icon = ({ name }: { name: string }) => <NamedIcon name={name} color="ColorIconPrimaryDefault" />

const useStyles = makeStyles((theme) => ({
  card: {
    gap: theme.Spacing8,
    padding: theme.Spacing20,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  faded: { opacity: 0.5 },
  apart: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing16 },
  content: { flex: 1 },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: theme.Size48,
    height: theme.Size48,
    borderRadius: theme.BorderRadiusRoundFull,
    backgroundColor: theme.ColorBackgroundPrimaryWeak,
  },
}))
