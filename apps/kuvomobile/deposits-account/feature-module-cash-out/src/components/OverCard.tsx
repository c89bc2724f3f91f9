import { Sheet } from '@kuvo/deposits-ui-components'
import { useSystemBack } from '@kuvo/shared-hooks'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface OverCardProps {
  title: string
  children: (leave: () => void) => ReactNode
}

/** The whole screen of a route that explains something over a step; a press beside it leads back there. */
export function OverCard({ title, children }: OverCardProps) {
  const navigation = useKuvoNavigation()
  // The step beneath keeps the phone's own way back from doing anything.
  useSystemBack(() => {
    navigation.goBack()
    return true
  })
  return (
    <Sheet isLong label={title} onLeave={navigation.goBack}>
      <Text.Title variant="section" role="heading">
        {title}
      </Text.Title>
      {children(navigation.goBack)}
    </Sheet>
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

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  line: { flexDirection: 'row', gap: spacing[3] },
  fact: { flex: 1 },
}))
