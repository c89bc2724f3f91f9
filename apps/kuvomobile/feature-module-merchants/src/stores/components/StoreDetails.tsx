import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { ampli } from '@kuvo/data-access-analytics'
import { Button, Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useMapSelector } from '../hooks/useMapSelector'
import { SCREEN_NAME_MERCHANT, type StoreLocation } from '../vocabulary'
import { HourGrid } from './HourGrid'

interface StoreDetailsProps {
  storesDetailsItem: StoreLocation
  /** The merchant's slug. */
  allySlug: string
  /** Where the store was chosen, for analytics. */
  componentName: string
  screenName?: string
}

/** The content of a sheet: where a store is, when it is open, and the way there. */
export function StoreDetails({
  storesDetailsItem: { slug, name, address, geolocation, schedule },
  allySlug,
  componentName,
  screenName = SCREEN_NAME_MERCHANT.STORE_LOCATION_PROFILE,
}: StoreDetailsProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'store-details' })
  const styles = useStyles()
  const { mapSelector } = useMapSelector(geolocation)
  function goThere() {
    ampli.selectGetStoreDirections?.({ componentName, screenName, allySlug, storeSlug: slug })
    mapSelector()
  }
  return (
    <>
      <BottomSheetScrollView {...scrollByKeyboard} style={styles.page} contentContainerStyle={styles.content}>
        <Typography role="heading" variant="HeadlineMdDefault" color="ColorTextBaseStrong">
          {name}
        </Typography>
        <View style={styles.address}>
          <Icon name="distance" size="sm" color="ColorIconBaseStrong" />
          <View style={styles.lines}>
            <Typography variant="CaptionSmStrong" color="ColorTextBaseStrong">
              {address.shortAddress}
            </Typography>
            <Typography variant="CaptionSmDefault">{`${address.region.name}, ${address.city.name}`}</Typography>
          </View>
        </View>
        <View style={styles.hours}>
          <Typography variant="TitleMdDefault" color="ColorTextBaseStrong">
            {t('hours')}
          </Typography>
          {schedule && <HourGrid hoursData={schedule} />}
          <Typography variant="CaptionSmDefault" style={styles.note}>
            {t('disclaimer')}
          </Typography>
        </View>
      </BottomSheetScrollView>
      <View style={styles.footer}>
        <Button onPress={goThere}>{t('btn')}</Button>
      </View>
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1 },
  content: { gap: theme.Spacing24, paddingVertical: theme.Spacing16 },
  address: { flexDirection: 'row', gap: theme.Spacing12 },
  lines: { flex: 1, gap: 2 },
  hours: {
    gap: theme.Spacing12,
    padding: theme.Spacing20,
    borderRadius: theme.BorderRadiusRound16,
    backgroundColor: theme.ColorBackgroundBaseStrong,
  },
  note: { textAlign: 'center' },
  footer: {
    paddingTop: theme.Spacing16,
    borderTopWidth: 1,
    borderTopColor: theme.ColorBorderBaseWeak,
  },
}))
