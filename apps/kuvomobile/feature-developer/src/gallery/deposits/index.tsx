/*
 * Puts the deposit sections on one scrolling page, within the provider that their bottom sheets
 * need. The provider wraps the scroller rather than sitting in it, so an open sheet does not move
 * with the content.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { makeStyles, surface } from '@kuvo/ui-theme'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { Amounts } from './Amounts'
import { Cards } from './Cards'
import { CashFlow } from './CashFlow'
import { Charts } from './Charts'
import { Confirming } from './Confirming'
import { Details } from './Details'
import { Messages } from './Messages'
import { Movements } from './Movements'
import { Questions } from './Questions'
import { Screens } from './Screens'

export default function DepositsPage() {
  const styles = useStyles()
  const { height } = useWindowDimensions()
  return (
    // As high as the window, so that sheets have a screen to lie over.
    <View style={{ height }}>
      <BottomSheetModalProvider>
        <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
          <Amounts />
          <Cards />
          <Confirming />
          <CashFlow />
          <Details />
          <Messages />
          <Movements />
          <Questions />
          <Charts />
          <Screens />
        </ScrollView>
      </BottomSheetModalProvider>
    </View>
  )
}

/**
 * Padding and gap belong to the content container, so they scroll along with the sections.
 * Sections returned in a fragment are direct children here, and the gap separates them too.
 */
const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  screen: { backgroundColor: surface.canvas },
  page: { padding: spacing[6], gap: spacing[8] },
}))
