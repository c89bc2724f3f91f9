import { useSystemBack } from '@kuvo/shared-hooks'
import { Text } from '@kuvo/ui-kit'
import { PageBehind } from '@kuvo/ui-primitives'
import { elevation, makeStyles, withAlpha } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

interface OverCardProps {
  title: string
  children: (leave: () => void) => ReactNode
}

/** The whole screen of a route that explains something over a step; a press beside it leads back there. */
export function OverCard({ title, children }: OverCardProps) {
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  useSystemBack(() => {
    navigation.goBack()
    return true
  })
  return (
    <SafeAreaView style={styles.screen}>
      <PageBehind onPress={navigation.goBack} style={styles.behind} />
      <View role="dialog" aria-modal aria-label={title} style={styles.card}>
        <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
          <Text.Title variant="section" role="heading">
            {title}
          </Text.Title>
          {children(navigation.goBack)}
        </ScrollView>
      </View>
    </SafeAreaView>
  )
}

/** One of a few facts below each other. */
export function Bullet({ children }: { children: ReactNode }) {
  const styles = useStyles()
  return (
    <View style={styles.line}>
      <Text.Body variant="large">{'•'}</Text.Body>
      <Text.Body variant="large" style={styles.fact}>
        {children}
      </Text.Body>
    </View>
  )
}

const useStyles = makeStyles(({ color, uiKit: { borderRadius, colors, spacing } }) => ({
  screen: { flex: 1, justifyContent: 'flex-end', padding: spacing[4] },
  behind: { backgroundColor: withAlpha(color.stroke.neutral.strong, 0.5) },
  card: {
    flexShrink: 1,
    borderRadius: borderRadius['2xl'],
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.sheet,
  },
  // As high as its words, and no higher than the screen.
  scroller: { flexGrow: 0 },
  content: { gap: spacing[4], padding: spacing[6] },
  line: { flexDirection: 'row', gap: spacing[3] },
  fact: { flex: 1 },
}))
