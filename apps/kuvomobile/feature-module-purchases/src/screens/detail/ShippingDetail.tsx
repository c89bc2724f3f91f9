import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { BottomSheetModalComponent } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { NavigationContext } from '@react-navigation/native'
import { Parcels, Receipt } from './Parcels'
import { useScreenContext } from './ScreenContextProvider'

/** One of a purchase's orders from near. */
export function ShippingDetail() {
  const styles = useStyles()
  const { data, order, sheet } = useScreenContext()
  // The sheet is drawn outside this screen, where nothing knows the way to the next one.
  const navigation = useKuvoNavigation()
  const close = () => sheet.current?.dismiss()
  return (
    <BottomSheetModalComponent ref={sheet} fullScreen showBackdrop dismissible>
      <BottomSheetScrollView style={styles.fill} contentContainerStyle={styles.content}>
        {order && data?.purchase && (
          <NavigationContext value={navigation}>
            <Parcels order={order} purchase={data.purchase} onLeave={close} />
            <Receipt order={order} purchase={data.purchase} onLeave={close} />
          </NavigationContext>
        )}
      </BottomSheetScrollView>
    </BottomSheetModalComponent>
  )
}

const useStyles = makeStyles((theme) => ({
  fill: { flex: 1 },
  content: { gap: theme.Spacing16, paddingBottom: theme.Spacing24 },
}))
