import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface ArrowMarkProps {
  size?: 'sm' | 'md'
  /** For a card that needs nothing from anybody now, or only offers: paying keeps the page's one blue thing. */
  isQuiet?: boolean
  /** What the press is for. */
  label?: string
}

/** Looks like a navigation button, but belongs to the card around it, which is the button. */
export function ArrowMark({ size = 'md', isQuiet = false, label }: ArrowMarkProps) {
  const styles = useStyles()
  return (
    <View style={[styles.mark, styles[size], label !== undefined && styles.labelled, isQuiet && styles.quiet]}>
      <Icon name="chevron-right" color={isQuiet ? 'interactive' : 'contrast'} intensity="700" size={20} />
      {label && (
        <Text.Title variant="caption" color="contrast">
          {label}
        </Text.Title>
      )}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size } }) => ({
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.lg,
    backgroundColor: colors.kuvo[700],
  },
  sm: { width: size[40], height: size[40] },
  md: { width: size[48], height: size[48] },
  labelled: { height: size[56] },
  quiet: { backgroundColor: colors.neutral[100] },
}))
