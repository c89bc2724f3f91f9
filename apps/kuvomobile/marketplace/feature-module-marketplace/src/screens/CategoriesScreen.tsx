import type { SearchTermPressParams } from '@kuvo/feature-module-search'
import { Categories } from '@kuvo/feature-module-search'
import { MAIN_ACTIONS } from '@kuvo/shared-state'
import { Page } from '@kuvo/ui-components'
import { useTheme } from '@kuvo/ui-theme'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'
import { useDispatch } from 'react-redux'

interface CategoriesScreenProps {
  onSearchTermPress: (search: SearchTermPressParams) => void
  useSafeArea?: boolean
}

/** All categories; the app's tabs stay away while somebody chooses. */
export function CategoriesScreen({ onSearchTermPress }: CategoriesScreenProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'categories' })
  const dispatch = useDispatch()
  const theme = useTheme()
  useFocusEffect(
    useCallback(() => {
      dispatch(MAIN_ACTIONS.tabBarVisibility(false))
      return () => void dispatch(MAIN_ACTIONS.tabBarVisibility(true))
    }, [dispatch]),
  )
  return (
    <Page title={t('title')}>
      <ScrollView contentContainerStyle={{ flexGrow: 1, padding: theme.Spacing24 }}>
        <Categories startCollapsed={false} onSearchTermPress={onSearchTermPress} />
      </ScrollView>
    </Page>
  )
}
