import { TagReplacer } from '@kuvo/ui-components'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { borderRadius, size, spacing, useTheme } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'
import type { FeedbackEntry } from './types'

interface Action {
  label: string
  onPress: () => void
}

interface FeedbackProps extends Pick<FeedbackEntry, 'iconName'>, Partial<Pick<FeedbackEntry, 'iconColor'>> {
  title: string
  /** `<b>` marks what is stronger. */
  message: string
  primaryCta: Action
  secondaryCta?: Action
}

/** Says how a step has ended, and offers the way on. */
export function OrchestratorFeedback({
  iconName,
  iconColor = 'yellow',
  title,
  message,
  primaryCta,
  secondaryCta,
}: FeedbackProps) {
  const { colors } = useTheme().uiKit
  const tint = colors[iconColor]
  return (
    <View style={styles.area}>
      <View style={styles.content}>
        <View style={[styles.tile, { backgroundColor: tint[100], borderColor: tint[200] }]}>
          <Icon name={iconName} rawColor={tint[500]} />
        </View>
        <Text.Title variant="screen">{title}</Text.Title>
        <Text.Body variant="large" intensity="600">
          <TagReplacer text={message} tags={{ b: <Text.Body variant="large" intensity="strong" /> }} />
        </Text.Body>
      </View>
      <View style={styles.buttons}>
        {secondaryCta && (
          <Button.Secondary isFullWidth onPress={secondaryCta.onPress}>
            {secondaryCta.label}
          </Button.Secondary>
        )}
        <Button.Primary isFullWidth onPress={primaryCta.onPress}>
          {primaryCta.label}
        </Button.Primary>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'space-between' },
  content: { gap: spacing[6] },
  tile: {
    width: size[48],
    height: size[48],
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: borderRadius.xl,
  },
  buttons: { gap: spacing[3] },
})
