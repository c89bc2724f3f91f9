import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { ScrollView } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

/** Holds a place in the journey. Until it has something to show, no way leads here. */
export const Credits = () => (
  <SafeAreaView edges={['top', 'bottom']} style={useStyles().screen}>
    <ScrollView>
      <Text.Body>credits-screen</Text.Body>
    </ScrollView>
  </SafeAreaView>
)

const useStyles = makeStyles(({ uiKit }) => ({ screen: { flex: 1, backgroundColor: uiKit.colors.neutral[50] } }))
