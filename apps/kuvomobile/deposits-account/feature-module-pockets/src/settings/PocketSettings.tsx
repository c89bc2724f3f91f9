/*
 * Shows the settings of the pocket named by the route in a bottom sheet, with either the list of
 * options or the delete confirmation inside. State and handlers come from usePocketSettings, and
 * this component only wires them to the sheet and to the view that is current. The hook also
 * presents the sheet, through the ref passed on here.
 */
import { CustomBottomSheetModal } from '@kuvo/ui-components'
import { Icon, IconName, NavButton } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { DeleteConfirmation } from './DeleteConfirmation'
import { SettingsList } from './SettingsList'
import { POCKET_SETTINGS_BOTTOM_SHEET_MODAL_ID } from './sheet'
import { usePocketSettings } from './usePocketSettings'

/** What can be changed about a pocket, in a sheet over its page. */
export function PocketSettings() {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.header' })
  // The pocket comes from the route's params, so whoever navigates here must pass a pocketId.
  const { pocketId } = useKuvoRoute<{ pocketId: string }>().params
  const settings = usePocketSettings({ pocketId })
  // Dragging the handle and panning down are switched off, which leaves the close button to go
  // through handleClose, where a running deletion can hold the sheet open. The close button sits
  // outside the switch between the views and so serves both.
  return (
    <CustomBottomSheetModal
      id={POCKET_SETTINGS_BOTTOM_SHEET_MODAL_ID}
      ref={settings.bottomSheetModalRef}
      onChange={settings.handleBottomSheetStateChange}
      onDismiss={settings.leaveSheet}
      enableOverDrag={false}
      enableDismissOnClose
      enableHandlePanningGesture={false}
      enablePanDownToClose={false}
    >
      <View style={useStyles().close}>
        <NavButton.Ghost
          size="sm"
          icon={<Icon name={IconName.Close} />}
          aria-label={t('close')}
          onPress={settings.handleClose}
        />
      </View>
      {settings.currentView === 'DELETE_CONFIRMATION' ? (
        <DeleteConfirmation
          pocketId={pocketId}
          balance={settings.balance}
          isDeleting={settings.isDeleting}
          failure={settings.deletionFailure}
          onBack={settings.handleBackToSettings}
          onConfirm={settings.handleConfirmDelete}
        />
      ) : (
        <SettingsList
          onEditPocket={settings.handleEditPocket}
          onLockPocket={settings.handleLockPocket}
          onDeletePocket={settings.handleDeletePocket}
          isLockEnabled={settings.isLockEnabled}
        />
      )}
    </CustomBottomSheetModal>
  )
}

const useStyles = makeStyles(() => ({ close: { alignItems: 'flex-end' } }))
