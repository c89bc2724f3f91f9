import { SEARCH_AND_FILTERS_ACTIONS, type SearchFilter } from '@kuvo/shared-state'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { usePurpose } from './usePurpose'

type Translate = ReturnType<typeof useTranslation<'feature-module-marketplace'>>['t']

const getHeaderContent = (t: Translate) => ({
  exploring: {
    title: t('filters.screen.header.exploring.title'),
    description: t('filters.screen.header.exploring.description'),
  },
  refining: {
    title: t('filters.screen.header.refining.title'),
    description: t('filters.screen.header.refining.description'),
  },
})

interface HeaderSectionProps {
  /** What was applied when the page opened: whoever closes it finds their results as they were. */
  originalFilters?: SearchFilter[]
}

export function HeaderSection({ originalFilters }: HeaderSectionProps) {
  const { t } = useTranslation('feature-module-marketplace')
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const dispatch = useDispatch()
  const { title, description } = getHeaderContent(t)[usePurpose() ?? 'exploring']
  function close() {
    if (!navigation.isFocused()) return
    navigation.goBack()
    if (originalFilters) dispatch(SEARCH_AND_FILTERS_ACTIONS.setSearchFiltersToQuery(originalFilters))
  }
  return (
    <View style={{ gap: 16 }}>
      <Button.Secondary
        isSquare
        size="sm"
        aria-label={t('filters.bottom-sheet.close')}
        onPress={close}
        iconLeft={<Icon name="close" size={20} intensity="strong" />}
        style={styles.close}
      />
      <View>
        <Text.Title variant="screen">{title}</Text.Title>
        {description ? <Text.Body variant="large">{description}</Text.Body> : null}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  close: {
    alignSelf: 'flex-start',
    width: theme.Size40,
    height: theme.Size40,
    paddingHorizontal: 0,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
}))
