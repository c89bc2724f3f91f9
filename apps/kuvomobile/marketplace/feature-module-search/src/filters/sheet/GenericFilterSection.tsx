/*
 * Draws a search field above a list of checkboxes, with a message when nothing is found and a link
 * to show more or fewer values. Which values are visible or chosen, and what a tick does, is
 * decided in useGenericFilterSection; this component renders its answer. The search text belongs
 * to the parent, so the field shows new text once it comes back as a prop.
 */
import { BottomSheetInput, Checkbox, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { FilterValue } from '../values'
import type { ChangeList } from './changeList'
import { OptionRow } from './OptionRow'
import { useGenericFilterSection } from './useGenericFilterSection'

interface GenericFilterSectionProps {
  values?: readonly FilterValue[] | null
  filterKey: string
  placeholderText?: string | null
  onFiltersChange: (changes: ChangeList) => void
  searchTerm: string
  onSearchTermChange: (text: string) => void
}

/** The values of one kind, such as brands or sizes, of which any number can be chosen. */
export function GenericFilterSection({
  placeholderText,
  searchTerm,
  onSearchTermChange,
  ...given
}: GenericFilterSectionProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'common' })
  const styles = useStyles()
  // The values, filterKey and onFiltersChange pass through untouched in given. The field calls the
  // setSearchTerm that the hook returns, not the parent's callback directly.
  const section = useGenericFilterSection({ ...given, searchTerm, setSearchTerm: onSearchTermChange })
  const { selectedValues, showAll } = section
  // The icon in the field can be pressed only while there is a search term, when it clears it; the
  // magnifying glass has no handler. The link for more or fewer values is hidden during a search,
  // even if the hook reports more items.
  return (
    <View style={styles.section}>
      <BottomSheetInput
        value={searchTerm}
        onChangeText={section.setSearchTerm}
        placeholder={placeholderText ?? ''}
        autoCorrect={false}
        returnKeyType="search"
        rightIcon={section.hasSearchTerm ? 'close' : 'magnifying-glass'}
        onRightIconPress={section.hasSearchTerm ? section.handleClearSearch : undefined}
      />
      {section.hasNoResults && (
        <View role="status">
          <Text.Title variant="caption">{t('no-results-title', { term: searchTerm })}</Text.Title>
          <Text.Legal>{t('no-results-description')}</Text.Legal>
        </View>
      )}
      <View>
        {section.visibleValues.map(({ value, name }) => {
          // The choice is looked up by value, not by name. The value is the React key too, so it
          // has to be unique within the list.
          const isChecked = selectedValues.includes(value)
          return (
            <OptionRow key={value} name={name} isChosen={isChecked}>
              <Checkbox
                testID={`checkbox-${value}`}
                aria-label={name}
                value={isChecked}
                onValueChange={(isNowChecked) => section.handleCheckboxChange(value, isNowChecked)}
              />
            </OptionRow>
          )
        })}
      </View>
      {section.hasMoreItems && !section.hasSearchTerm && (
        <Text.Interactive color="interactive" onPress={section.toggleShowAll} style={styles.more}>
          {t(showAll ? 'show-less' : 'show-more')}
        </Text.Interactive>
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  section: { gap: theme.Spacing12 },
  more: { alignSelf: 'flex-start', paddingVertical: theme.Spacing8, textDecorationLine: 'underline' },
}))
