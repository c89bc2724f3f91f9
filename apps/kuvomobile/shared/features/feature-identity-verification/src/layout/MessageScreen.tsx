import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { cloneElement, type ReactElement, type ReactNode } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { AuthLayoutStyles } from './AuthLayoutStyles'
import { ScreenHeader, type ScreenHeaderProps } from './ScreenHeader'

interface MessageScreenProps extends ScreenHeaderProps {
  /** The drawing that says it at a glance; smaller on a short phone. */
  scene: ReactElement<{ width?: number }>
  title: string
  description: ReactNode
  /** More to know, under the description. */
  children?: ReactNode
  /** What to do next, the best first. */
  actions?: ReactNode
  /** Heard as one heading in place of title and description. */
  headingLabel?: string
  headingTestID?: string
}

/** A screen that says one thing and offers the next step. */
export function MessageScreen({
  scene,
  title,
  description,
  children,
  actions,
  headingLabel,
  headingTestID,
  ...header
}: MessageScreenProps) {
  const styles = useStyles()
  const { height } = useWindowDimensions()
  const { width } = scene.props
  const asHeading = headingLabel
    ? ({ accessible: true, role: 'heading', accessibilityLabel: headingLabel } as const)
    : undefined
  return (
    <AuthLayoutStyles.Container>
      <AuthLayoutStyles.SafeArea />
      <ScreenHeader {...header} />
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        {width ? cloneElement(scene, { width: Math.min(width, Math.round(height * 0.26)) }) : scene}
        <View {...asHeading} testID={headingTestID} style={styles.message}>
          <Text.Display align="center" intensity="strong" role={asHeading ? undefined : 'heading'}>
            {title}
          </Text.Display>
          <Text.Body variant="large" align="center" intensity="weak">
            {description}
          </Text.Body>
        </View>
        {children}
      </ScrollView>
      {actions ? <View style={styles.actions}>{actions}</View> : null}
    </AuthLayoutStyles.Container>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  fill: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[6],
    paddingHorizontal: spacing[6],
    paddingVertical: spacing[4],
  },
  message: { gap: spacing[2], alignItems: 'center' },
  actions: { gap: spacing[3], paddingHorizontal: spacing[6], paddingTop: spacing[4] },
}))
