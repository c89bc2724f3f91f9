import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { CardsHomeProvider, useCardsHomeContext } from './CardsHomeContext'
import { UiStates } from './UiStates'

/** The account's cards, or the way to have one. */
export const CardsHome = () => (
  <CardsHomeProvider>
    <View style={useStyles().container}>
      <CardsHomeContent />
    </View>
  </CardsHomeProvider>
)

function CardsHomeContent() {
  const { isLoading, isError, isEmpty } = useCardsHomeContext().statuses
  if (isLoading) return <UiStates.Loading />
  if (isError) return <UiStates.Error />
  return isEmpty ? <UiStates.Empty /> : <UiStates.Optimal />
}

const useStyles = makeStyles((theme) => ({ container: { flexGrow: 1, gap: theme.Spacing16 } }))
