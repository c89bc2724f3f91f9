import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { IconName, NamedIcon } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { byTouchAlone } from '@kuvo/ui-primitives'
import { elevation, makeStyles, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { Pressable, View } from 'react-native'

export interface RepayVariantProps {
  border: boolean
  handlePress: () => void
}

interface BoxProps extends RepayVariantProps {
  clickable?: boolean
  children: ReactNode
}

/** Pressable as a whole; for a screen reader its button says what it does. */
export function Box({ border, clickable = true, handlePress, children }: BoxProps) {
  const styles = useStyles()
  const style = [styles.box, border ? styles.border : styles.shadow]
  if (!clickable) return <View style={style}>{children}</View>
  return (
    <Pressable {...byTouchAlone} onPress={handlePress} style={({ pressed }) => [...style, pressed && styles.pressed]}>
      {children}
    </Pressable>
  )
}

/** On a narrow phone the button goes below rather than break the words beside it. */
const READABLE_WIDTH = 120

export const Column = ({ children, start = true, flex }: { children: ReactNode; start?: boolean; flex?: number }) => (
  <View style={{ flex, minWidth: flex && READABLE_WIDTH, justifyContent: start ? 'flex-start' : 'center' }}>
    {children}
  </View>
)

export const Row = ({ children }: { children: ReactNode }) => <View style={useStyles().row}>{children}</View>

/** The amount and what belongs to it. */
export const ValueRow = ({ children }: { children: ReactNode }) => <View style={useStyles().value}>{children}</View>

const icons = {
  usual: { name: IconName.CurrencyCircleDollar, color: 'ColorIconPrimaryDefault' },
  failed: { name: IconName.Warning, color: 'ColorIconWarningDefault' },
  warning: { name: IconName.Warning, color: '#b6600a' },
  danger: { name: IconName.Warning, color: '#dd381b' },
} as const
export type RepayIconKind = keyof typeof icons

export function RepayIcon({ kind }: { kind: RepayIconKind }) {
  const theme = useTheme()
  const { name, color } = icons[kind]
  return (
    <NamedIcon
      name={name}
      size={theme.Size24}
      color={color.startsWith('#') ? color : theme[color as 'ColorIconPrimaryDefault']}
    />
  )
}

type TextBlock = Pick<ComponentProps<typeof Typography>, 'children'>

export const PaymentValue = (props: TextBlock) => (
  <Typography variant="HeadlineSmStrong" color="ColorTextBaseStrong" {...props} />
)
export const Label = (props: TextBlock) => (
  <Typography variant="CaptionSmStrong" color="ColorTextBaseStrong" {...props} />
)
export const Description = (props: TextBlock) => (
  <Typography variant="CaptionSmDefault" color="ColorTextBaseWeak" {...props} />
)
export const DescriptionBold = (props: TextBlock) => (
  <Typography variant="CaptionSmDefault" color="ColorTextBaseStrong" {...props} />
)

export const RepayButton = (
  props: Pick<ComponentProps<typeof Button.Primary>, 'children' | 'onPress' | 'isLoading'>,
) => <Button.Primary size="sm" {...props} />

const useStyles = makeStyles((theme) => ({
  box: {
    flexDirection: 'row',
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderRadius: theme.BorderRadiusRound12,
    borderColor: theme.ColorBorderBaseWeak,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  border: { borderWidth: 1 },
  shadow: { boxShadow: elevation.card },
  pressed: { opacity: 0.85 },
  value: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing8,
  },
}))
