import type { SceneBridge } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'

/** On narrower phones the words need the drawing's room. */
const NARROW = 360

interface CardFaceProps {
  children: ReactNode
  /** Stands on the rule. */
  picture?: typeof SceneBridge
  /** What it is, or where and until when it holds. */
  foot?: ReactNode
  ruleColor?: string
}

/** The inside of an offer's card: words and a drawing, and under the rule what holds for them. */
export function CardFace({ children, picture: Picture, foot, ruleColor }: CardFaceProps) {
  const isNarrow = useWindowDimensions().width < NARROW
  const styles = useStyles()
  return (
    <>
      <View style={[styles.content, isNarrow && styles.narrow]}>
        {Picture && !isNarrow && <Picture width={96} aria-hidden style={placer.picture} />}
        {children}
      </View>
      {foot && (
        <View style={[styles.foot, isNarrow && styles.narrow, ruleColor && { borderTopColor: ruleColor }]}>{foot}</View>
      )}
    </>
  )
}

interface FootItemProps {
  icon?: string
  iconColor?: 'interactive' | 'neutral'
  children?: string
}

export function FootItem({ icon, iconColor, children }: FootItemProps) {
  const isNarrow = useWindowDimensions().width < NARROW
  const styles = useStyles()
  const Words = isNarrow ? Text.Legal : Text.Body
  return (
    <View style={styles.item}>
      {icon && <Icon name={icon} size={16} color={iconColor} intensity="strong" />}
      <Words intensity="strong" numberOfLines={1}>
        {children}
      </Words>
    </View>
  )
}

// The drawing's ground lies 13 points above its lower edge.
const placer = StyleSheet.create({ picture: { position: 'absolute', right: 8, bottom: -13 } })

const useStyles = makeStyles((theme) => ({
  content: {
    flex: 1,
    gap: theme.Spacing2,
    paddingTop: theme.Spacing12,
    paddingHorizontal: theme.Spacing16,
    overflow: 'hidden',
  },
  narrow: { paddingHorizontal: theme.Spacing12 },
  foot: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    borderTopWidth: 1,
    borderTopColor: theme.ColorBackgroundBaseStronger,
  },
  item: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
}))
