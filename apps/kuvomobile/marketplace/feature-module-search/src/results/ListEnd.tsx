import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { createContext, use } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** Leads from the results to an empty field with the cursor in it. */
export const SearchAgainContext = createContext(() => {})

/** Whoever has seen everything, and not found it, goes on from here. */
export function ListEnd() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.end' })
  const styles = useStyles()
  const searchAgain = use(SearchAgainContext)
  return (
    <View style={styles.end}>
      <Text.Body intensity="weak">{t('title')}</Text.Body>
      <Text.Interactive color="interactive" onPress={searchAgain} style={styles.link}>
        {t('cta')}
      </Text.Interactive>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  end: { alignItems: 'center', paddingTop: theme.Spacing16 },
  link: { padding: theme.Spacing12 },
}))
