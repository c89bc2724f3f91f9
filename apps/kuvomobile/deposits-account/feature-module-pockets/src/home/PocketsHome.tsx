import { StyleSheet, View } from 'react-native'
import { PocketOnItsWay } from './PocketOnItsWay'
import { PocketsHomeProvider, usePocketsHomeContext } from './PocketsHomeContext'
import { UiStates } from './UiStates'

/** All that somebody has set aside: a tab of the savings page, which scrolls around it. */
export const PocketsHome = () => (
  <PocketsHomeProvider>
    <View testID="pockets-home-screen" style={styles.fill}>
      <Content />
    </View>
  </PocketsHomeProvider>
)

function Content() {
  const { isLoading, isError, isEmpty } = usePocketsHomeContext()
  if (isLoading) return <UiStates.Loading />
  if (isError) return <UiStates.Error />
  return (
    <>
      <PocketOnItsWay />
      {isEmpty ? <UiStates.Empty /> : <UiStates.Optimal />}
    </>
  )
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } })
