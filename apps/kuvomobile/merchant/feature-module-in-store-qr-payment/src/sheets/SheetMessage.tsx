/*
 * Lays out a message for the inside of a sheet: an icon in a tinted box, a title with a
 * description, and two buttons below. It keeps no state and sends no events, so closing and
 * tracking belong to the handlers that the caller passes in.
 */
import { Button, Icon, type IconName, Text } from '@kuvo/ui-kit'
import { borderRadius, colors, size, spacing } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'

interface Action {
  label: string
  onPress: () => void
}

interface SheetMessageProps {
  icon: IconName
  /**
   * Used as a key into colors, from which shades 100, 200 and 700 become the fill, the border and
   * the icon. Another tone needs all three there.
   */
  tone: 'aqua' | 'red'
  title: string
  description: string
  action: Action
  /**
   * Drawn as the ghost button under the primary one. It is required, so no message can be built
   * without a second choice.
   */
  wayOut: Action
}

/** What stands in a way, and the next step. */
export const SheetMessage = ({ icon, tone, title, description, action, wayOut }: SheetMessageProps) => (
  <View style={styles.container}>
    <View style={styles.contentWrapper}>
      <View style={[styles.icon, { backgroundColor: colors[tone][100], borderColor: colors[tone][200] }]}>
        <Icon name={icon} rawColor={colors[tone][700]} />
      </View>
      <View role="alert" style={styles.words}>
        <Text.Title variant="section">{title}</Text.Title>
        <Text.Body variant="large" intensity="weak">
          {description}
        </Text.Body>
      </View>
    </View>
    <View style={styles.buttons}>
      <Button.Primary isFullWidth onPress={action.onPress}>
        {action.label}
      </Button.Primary>
      <Button.Ghost isFullWidth onPress={wayOut.onPress}>
        {wayOut.label}
      </Button.Ghost>
    </View>
  </View>
)

const styles = StyleSheet.create({
  container: { gap: spacing[8], paddingTop: spacing[4] },
  contentWrapper: { gap: spacing[6] },
  icon: {
    width: size[48],
    height: size[48],
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: borderRadius.xl,
  },
  words: { gap: spacing[2] },
  buttons: { gap: spacing[2] },
})
