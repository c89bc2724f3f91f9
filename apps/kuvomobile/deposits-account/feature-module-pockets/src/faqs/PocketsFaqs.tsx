import { FaqFeatureType } from '@kuvo/shared-bff-util-documents'
import { FaqScreen, FaqsHooks } from '@kuvo/shared-feature-deposits-faqs'
import { makeStyles } from '@kuvo/ui-theme'
import { useHeaderHeight } from '@react-navigation/elements'
import { View } from 'react-native'

export function PocketsFaqs() {
  const paddingTop = useHeaderHeight()
  return (
    <View style={[useStyles().page, { paddingTop }]}>
      <Questions />
    </View>
  )
}

function Questions() {
  const { statuses, data, actions } = FaqsHooks.useFaqScreen(FaqFeatureType.Pockets)
  if (statuses.isLoading) return <FaqScreen.Loading keyPrefix="faqs" />
  if (statuses.isError) return <FaqScreen.Error keyPrefix="faqs" onRetry={actions.onRetry} />
  return <FaqScreen.FlatOptimal data={data} />
}

const useStyles = makeStyles((theme) => ({ page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest } }))
