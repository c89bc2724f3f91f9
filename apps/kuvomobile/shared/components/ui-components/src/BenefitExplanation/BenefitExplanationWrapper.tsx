/*
 * Frames its children in green under a centred heading with an optional icon. The heading decides
 * everything: without it there is no frame at all.
 */
import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

interface BenefitExplanationWrapperProps extends ComponentProps<typeof View> {
  /** Without it the children stand alone. */
  label?: string | null
  /**
   * The intersection accepts any string while editors still suggest the known icon names.
   */
  icon?: IconName | (string & {})
}

/** A green tab above the content that a benefit belongs to. */
export function BenefitExplanationWrapper({ label, icon, children, style, ...rest }: BenefitExplanationWrapperProps) {
  const styles = useStyles()
  // An empty label counts as none. The style and other view props are then dropped as well, since
  // no view is drawn to carry them. The styles hook stays above this return so that it runs on
  // every render.
  if (!label) return children
  return (
    <View {...rest} style={[styles.frame, style]}>
      <View style={styles.heading}>
        {icon && <Icon name={icon} size={16} color="green" />}
        <Text.Title variant="group" color="green" intensity="700">
          {label}
        </Text.Title>
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  frame: {
    paddingTop: theme.Spacing4,
    gap: theme.Spacing4,
    backgroundColor: colors.green[100],
    borderWidth: 1,
    borderColor: colors.green[200],
    borderRadius: borderRadius.xl,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing4,
    paddingHorizontal: theme.Spacing4,
  },
  // The content covers the frame’s border on three sides.
  content: { marginHorizontal: -1, marginBottom: -1 },
}))
