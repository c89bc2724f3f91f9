import { useAllyLogo } from '@kuvo/feature-module-repayment'
import { Touchable } from '@kuvo/ui-components'
import { ProgressBar as Bar, Icon, Typography, type TypographyProps } from '@kuvo/ui-components-mobile-legacy'
import { Avatar } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface FrameProps {
  date: string
  onPress: () => void
  /** The logo or icon at the row's start. */
  Mark: ReactNode
  children: ReactNode
}

/** What all rows have in common: the date on top, and one row under it. */
export function Frame({ date, onPress, Mark, children }: FrameProps) {
  const styles = useStyles()
  return (
    <Touchable onPress={onPress} style={styles.frame}>
      <Typography variant="CaptionSmDefault" color="ColorTextBaseWeak">
        {date}
      </Typography>
      <View style={styles.item}>
        {Mark}
        {children}
      </View>
    </Touchable>
  )
}

export const AllyMark = ({ logo }: { logo?: string | null }) => <Avatar.Image size="md" {...useAllyLogo(logo)} />

export const MoneyMark = () => (
  <Avatar.Icon size="md" color="primary" icon={<Icon name="money-wavy" size="md" color="ColorIconPrimaryDefault" />} />
)

export const Column = ({ children }: { children: ReactNode }) => <View style={useStyles().column}>{children}</View>

export const Line = ({ children }: { children: ReactNode }) => <View style={useStyles().line}>{children}</View>

export const Label = (props: TypographyProps) => (
  <Typography
    variant="TitleSmDefault"
    color="ColorTextBaseStrong"
    numberOfLines={1}
    style={useStyles().label}
    {...props}
  />
)

export const Amount = (props: TypographyProps) => (
  <Typography variant="TitleSmDefault" color="ColorTextBaseStrong" {...props} />
)

/** Of a purchase that nobody has to pay any more. */
export const StrokeAmount = (props: TypographyProps) => (
  <Amount color="ColorTextBaseWeak" style={useStyles().stroke} {...props} />
)

export const Small = (props: TypographyProps) => (
  <Typography variant="BodySmDefault" color="ColorTextBaseDefault" {...props} />
)

export const ProgressBar = ({ percentage }: { percentage: number }) => <Bar size="sm" percentage={percentage} />

const useStyles = makeStyles((theme) => ({
  frame: { gap: theme.Spacing8, paddingVertical: theme.Spacing16 },
  item: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  column: { flex: 1, justifyContent: 'center', gap: theme.Spacing4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing8 },
  label: { flexShrink: 1 },
  stroke: { textDecorationLine: 'line-through' },
}))
