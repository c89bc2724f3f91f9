import { ChipFilters, ChipFilterVariant } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { mapIconUrlToIconName } from '../mapIconUrlToIconName'
import { useScreenContext } from '../ScreenContext'

export function MerchantProfileProductFiltersFragment() {
  const { t } = useTranslation('feature-module-merchants', {
    keyPrefix: 'merchant-profile-v3.product-filters-fragment',
  })
  const styles = useStyles()
  const { merchantData, selectedChipFilter, handleChipFilterPress } = useScreenContext()
  return (
    <View>
      <Text.Title variant="subsection" style={styles.title}>
        {t('title')}
      </Text.Title>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={false}
        directionalLockEnabled
        nestedScrollEnabled
        style={styles.strip}
        contentContainerStyle={styles.chips}
      >
        {merchantData?.chipFilters?.map((chip) => {
          const isActive = chip.name === selectedChipFilter?.name
          return (
            <ChipFilters
              key={chip.name}
              testID={`chip-filter-${chip.name}`}
              variant={ChipFilterVariant.MERCHANT}
              label={chip.name}
              startIcon={mapIconUrlToIconName(chip.icon)}
              isActive={isActive}
              onPress={() => {
                if (!isActive) handleChipFilterPress(chip)
              }}
            />
          )
        })}
      </ScrollView>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  title: { paddingHorizontal: theme.Spacing16 },
  strip: { flexGrow: 0, minHeight: 40 },
  chips: { gap: theme.Spacing8, padding: theme.Spacing16 },
}))
