import { useTranslation } from 'react-i18next'
import { Linking } from 'react-native'
import type { Position } from '../../state/geoSlice'
import { mapAddress } from './mapAddress'

/** Opens the phone's map at a store. */
export function useMapSelector(geolocation?: Position | null) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'store-details' })
  const mapSelector = () => {
    // Without a map app there is nothing to open.
    if (geolocation) Linking.openURL(mapAddress(geolocation, t('open-map-label'))).catch(() => {})
  }
  return { mapSelector }
}
