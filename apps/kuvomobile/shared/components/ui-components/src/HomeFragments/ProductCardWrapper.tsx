import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

/** A product over the name of the company that offers it. The name keeps its place also when it's empty. */
export function ProductCardWrapper({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles()
  return (
    <View style={styles.column}>
      {children}
      <View style={styles.company}>
        <Text.Legal align="center">{title}</Text.Legal>
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  column: { flex: 1 },
  company: { height: theme.uiKit.size[32], alignItems: 'center', justifyContent: 'center' },
}))
