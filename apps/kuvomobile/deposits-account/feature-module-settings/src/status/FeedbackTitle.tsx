import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

export function FeedbackTitle({ title, subtitle }: { title: string; subtitle: string }) {
  const styles = useStyles()
  return (
    <SafeAreaView edges={['top']} style={styles.block}>
      <View style={styles.tile}>
        <Icon name={IconName.Image} size={32} />
      </View>
      <Text.Title variant="screen" role="heading">
        {title}
      </Text.Title>
      <Text.Body variant="large" intensity="weak">
        {subtitle}
      </Text.Body>
    </SafeAreaView>
  )
}

const useStyles = makeStyles(({ spacing, uiKit: { borderRadius, colors } }) => ({
  block: { gap: spacing[16], marginBottom: spacing[16] },
  tile: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: spacing[16],
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[50],
  },
}))
