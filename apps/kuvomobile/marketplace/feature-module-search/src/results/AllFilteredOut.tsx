import type { MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { useMarketplaceAmpliEvents } from '../analytics/useMarketplaceAmpliEvents'
import { FilterRow } from './FilterRow'
import { Message } from './Message'

interface AllFilteredOutProps {
  source: MARKETPLACE_FILTER_SOURCE
  title: string
  description: string
  cta: string
  onClear: () => void
}

/** Perhaps it is only one filter too many: they are at hand. */
export function AllFilteredOut({ source, title, description, cta, onClear }: AllFilteredOutProps) {
  const styles = useStyles()
  const { AMPLI_SELECT_CLEAR_FILTER } = useMarketplaceAmpliEvents()
  const clear = () => {
    AMPLI_SELECT_CLEAR_FILTER()
    onClear()
  }
  return (
    <View style={styles.page}>
      <View style={styles.filters}>
        <FilterRow source={source} />
      </View>
      <View style={styles.middle}>
        <Message icon="page-info" title={title} description={description} />
      </View>
      <Button.Primary isFullWidth onPress={clear}>
        {cta}
      </Button.Primary>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, gap: theme.Spacing24 },
  // From one edge of the screen to the other.
  filters: { marginHorizontal: -theme.Spacing24 },
  middle: { flexGrow: 1, justifyContent: 'center' },
}))
