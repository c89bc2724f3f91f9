/*
 * Draws the banner without its words: a grey bar stands for the text and a rounded square for the
 * icon, within the same gradient border. The caller's props are spread last, so they can replace
 * the border colours and the rounding, while children are kept out by the type.
 */
import { GradientBox } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { TemporaryIncentivesColors } from './TemporaryIncentivesColors'

/** A small drawing of the banner, so that people know it when they meet it. */
export function GradientBoxSkeleton(props: Omit<ComponentProps<typeof GradientBox>, 'children'>) {
  const styles = useStyles()
  return (
    <GradientBox borderColors={TemporaryIncentivesColors.incentivesGradient} rounded={8} {...props}>
      <View style={styles.row}>
        <View style={styles.text} />
        <View style={styles.icon} />
      </View>
    </GradientBox>
  )
}

/**
 * With no text inside, the row needs a width and a height of its own; the bar may shrink so that
 * the icon keeps its size.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing8,
    width: 180,
    height: theme.Size40,
    paddingHorizontal: theme.Spacing8,
  },
  text: {
    flexShrink: 1,
    width: '80%',
    height: theme.Size16,
    borderRadius: theme.Size16,
    backgroundColor: theme.color.background.neutral.strong,
  },
  icon: {
    width: theme.Size24,
    height: theme.Size24,
    borderRadius: 8,
    backgroundColor: theme.color.background.neutral.strong,
  },
}))
