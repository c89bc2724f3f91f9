import { Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface ListFooterProps {
  isLoading: boolean
  isError: boolean
  fetchNext: () => void
}

/** Below the last row: the next page is on its way, or can be asked for again. */
export function ListFooter({ isLoading, isError, fetchNext }: ListFooterProps) {
  const { t } = useTranslation('feature-module-marketplace', {
    keyPrefix: 'search-results.products.optimal.infinite-scroll',
  })
  const styles = useStyles()
  if (!isLoading && !isError) return null
  return (
    <View role={isLoading ? undefined : 'alert'} style={styles.footer}>
      {isLoading ? (
        <Loader color="neutral" intensity="200" />
      ) : (
        <Text.Title variant="group" color="interactive" onPress={fetchNext} style={styles.link}>
          {t('error-cta')}
        </Text.Title>
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  footer: { alignItems: 'center', paddingVertical: theme.Spacing16 },
  link: { paddingVertical: theme.Spacing8, textDecorationLine: 'underline' },
}))
