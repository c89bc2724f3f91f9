/*
 * Shows an optional heading over a list of rows and reports each pressed row to analytics. The
 * report is chosen by the row's own list value, not by the title, so rows from different lists may
 * share a section.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { ItemList } from '@kuvo/ui-components'
import { ComponentColorScheme, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import type { ProfileItem } from '../sections/types'

interface MainProfileContentProps {
  /**
   * Undefined and an empty string both leave the heading out, so no empty heading is announced.
   */
  title?: string
  optionList: ProfileItem[]
  isOnSettingsCF?: boolean
}

/** One section of the profile. */
export function MainProfileContent({ title, optionList, isOnSettingsCF = false }: MainProfileContentProps) {
  const styles = useStyles()
  return (
    <View style={styles.section}>
      {title ? (
        <Typography variant="HeadlineMdDefault" role="heading">
          {title}
        </Typography>
      ) : null}
      <ItemList
        items={optionList}
        onPress={reportPress}
        variant={isOnSettingsCF ? ComponentColorScheme.WHITE : ComponentColorScheme.NEUTRAL}
      />
    </View>
  )
}

function reportPress({ list, name }: ProfileItem) {
  switch (list) {
    case 'HELP':
      return ampli.selectSupport({ componentName: name })
    case 'CONFIG':
      return ampli.selectCommsPreferences()
    case 'LEGAL':
      return ampli.selectLegalInfo({ componentName: name })
    default:
      // A row with another list value gets this log line and no event; nothing is thrown.
      console.error('Not section found')
  }
}

const useStyles = makeStyles((theme) => ({ section: { gap: theme.Spacing12 } }))
