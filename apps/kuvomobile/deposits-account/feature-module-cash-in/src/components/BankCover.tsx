import { LoadingGradient } from '@kuvo/deposits-ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Layout } from '../layout/Layout'

interface BankCoverProps {
  title: string
  onClose?: () => void
}

/** Over the whole screen, on the way to the bank and back. */
export function BankCover({ title, onClose }: BankCoverProps) {
  const styles = useStyles()
  return (
    <LoadingGradient style={styles.cover}>
      <Layout.Header onClose={onClose} />
      <View role="status" aria-busy style={styles.words}>
        <Text.Display variant="large" intensity="strong">
          {title}
        </Text.Display>
      </View>
    </LoadingGradient>
  )
}

const useStyles = makeStyles((theme) => ({
  cover: { position: 'absolute', inset: 0 },
  words: { flex: 1, justifyContent: 'center', padding: theme.Spacing24 },
}))
