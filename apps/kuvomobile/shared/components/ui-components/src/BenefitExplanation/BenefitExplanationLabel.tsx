/*
 * Draws a green strip with a success tag and a description beside it. The tag takes at most 60% of
 * the width and the description shrinks to the rest, so a long text wraps and the strip grows
 * beyond its minimum height.
 */
import { Tag, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

interface BenefitExplanationLabelProps extends Omit<ComponentProps<typeof View>, 'children'> {
  tag: string
  description: string
}

export function BenefitExplanationLabel({ tag, description, style, ...rest }: BenefitExplanationLabelProps) {
  const styles = useStyles()
  // The caller's style comes last and so wins over the strip's own.
  return (
    <View {...rest} style={[styles.strip, style]}>
      <Tag type="success" label={tag} style={styles.tag} />
      <Text.Body color="green" intensity="700" style={styles.description}>
        {description}
      </Text.Body>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    // One line; a longer text is read in full.
    minHeight: 32,
    paddingVertical: 6,
    gap: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    backgroundColor: colors.green[50],
  },
  tag: { maxWidth: '60%' },
  description: { flexShrink: 1 },
}))
