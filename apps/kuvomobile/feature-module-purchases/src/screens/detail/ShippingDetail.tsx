import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { BottomSheetModalComponent } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Parcels, Receipt } from './Parcels'
import { useScreenContext } from './ScreenContextProvider'

/** One of a purchase's orders from near. */
export function ShippingDetail() {
  const styles = useStyles()
  const { data, order, sheet } = useScreenContext()
  const close = () => sheet.current?.dismiss()
  return (
    <BottomSheetModalComponent ref={sheet} fullScreen showBackdrop dismissible>
      <BottomSheetScrollView style={styles.fill} contentContainerStyle={styles.content}>
        {order && data?.purchase && (
          <>
            <Parcels order={order} purchase={data.purchase} onLeave={close} />
            <Receipt order={order} purchase={data.purchase} onLeave={close} />
          </>
        )}
      </BottomSheetScrollView>
    </BottomSheetModalComponent>
  )
}

const useStyles = makeStyles((theme) => ({
  fill: { flex: 1 },
  content: { gap: theme.Spacing16, paddingBottom: theme.Spacing24 },
}))
