import { Touchable } from '@kuvo/ui-components'
import { Button, Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { useFilterPhysicalStores } from '../hooks/useFilterPhysicalStores'
import { Dropdown } from './Dropdown'

interface StoreFilterProps {
  departments: string[]
  filter: ReturnType<typeof useFilterPhysicalStores>
}

/** Folds out to a department and one of its cities. */
export function StoreFilter({ departments, filter }: StoreFilterProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.filter' })
  const styles = useStyles()
  const { toggleColapse: isOpen, dptoSelected, citySelected, filterClicked } = filter
  return (
    <View style={styles.panel}>
      <Touchable
        aria-expanded={isOpen}
        onPress={filter.toggleCollapseContent}
        style={[styles.title, isOpen && styles.aboveContent]}
      >
        <Typography variant="TitleSmStrong" color="ColorTextBaseStrong">
          {t('title')}
        </Typography>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size="sm" color="ColorIconBaseStrong" />
      </Touchable>
      {isOpen && (
        <>
          <View style={styles.picker}>
            <Dropdown
              label={t('department')}
              options={departments}
              selectedOption={filter.selectedOptionDep}
              onPress={filter.pressDepartment}
              error={filterClicked && !dptoSelected}
              errorLabel={t('department-missing')}
            />
          </View>
          <View style={styles.picker}>
            <Dropdown
              label={t('city')}
              options={filter.cityFiltered}
              selectedOption={filter.selectedOptionCity}
              onPress={filter.pressCity}
              isDisabled={!dptoSelected}
              error={filterClicked && dptoSelected && !citySelected}
              errorLabel={t('city-missing')}
            />
          </View>
          <Button onPress={filter.filterAction} style={styles.apply}>
            {t('apply')}
          </Button>
          <Button variant="ghost" onPress={filter.clearAction}>
            {t('clear')}
          </Button>
        </>
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  panel: {
    gap: theme.Spacing8,
    paddingHorizontal: theme.Spacing24,
    paddingVertical: theme.Spacing12,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  aboveContent: { marginBottom: theme.Spacing4 },
  picker: { marginTop: theme.Spacing8 },
  apply: { marginTop: theme.Spacing24 },
}))
