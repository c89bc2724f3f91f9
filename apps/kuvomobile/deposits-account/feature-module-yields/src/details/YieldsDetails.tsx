import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { UiStates } from './UiStates'
import { useYieldsDetailsContext, YieldsDetailsProvider } from './YieldsDetailsContext'

/** The earnings month by month. */
export const YieldsDetails = () => (
  <YieldsDetailsProvider>
    <View style={useStyles().page}>
      <Content />
    </View>
  </YieldsDetailsProvider>
)

function Content() {
  const { isLoading, isError } = useYieldsDetailsContext().statuses
  if (isError) return <UiStates.Error />
  return isLoading ? <UiStates.Loading /> : <UiStates.Optimal />
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.color.background.neutral.default },
}))
