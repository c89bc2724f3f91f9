import { SceneLetter } from '@kuvo/ui-icons'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { KeySheet, SheetMessage } from '../../zone/KeySheet'
import { useBreBKeysEdit } from './useBreBKeysEdit'

const height = ['55%']

/** Only support can change a key. */
export function BreBKeysEdit() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-keys-edit' })
  const { bottomSheetRef, handleContactSupport, handleClose } = useBreBKeysEdit()
  return (
    <KeySheet ref={bottomSheetRef} title={t('title')} fullScreen snapPoints={height} onClose={handleClose}>
      <View style={styles.picture}>
        <SceneLetter width="100%" height="100%" />
      </View>
      <SheetMessage description={t('description')} actionLabel={t('action-label')} onPress={handleContactSupport} />
    </KeySheet>
  )
}

/** As high as the sheet leaves room for. */
const styles = StyleSheet.create({ picture: { flex: 1, maxHeight: 200 } })
