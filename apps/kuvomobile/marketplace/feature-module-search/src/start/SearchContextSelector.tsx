/*
 * Lets people choose where to search, as a group of radio options with a picture and a name each.
 * The options, the selected one and the change handler come from `useSearchContext`; this code
 * only draws them. It is memoized on `searchContext`, so a parent that renders again for each
 * typed letter doesn't redraw it.
 */
import type { SearchAndFiltersState } from '@kuvo/shared-state'
import { RadioOptions } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { usePictureFailure } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { memo } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSearchContext } from '../context/useSearchContext'

type Selector = Pick<SearchAndFiltersState, 'searchContext'>

/** What the next search is limited to. */
export const SearchContextSelector = memo(function SearchContextSelector({ searchContext }: Selector) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search' })
  const styles = useStyles()
  // The name serves as value and label alike, so `selectedValue` is compared with names, and two
  // options of the same name couldn't be told apart.
  const { options, selectedValue, handleValueChange } = useSearchContext({ searchContext })
  return (
    <View style={styles.group}>
      <Text.Title variant="body">{t('search-in')}</Text.Title>
      <RadioOptions
        accessibilityLabel={t('search-in')}
        value={selectedValue}
        onValueChange={handleValueChange}
        options={options.map(({ name, iconUrl }) => ({
          value: name,
          label: name,
          children: <SearchContextOption name={name} iconUrl={iconUrl} />,
        }))}
      />
    </View>
  )
})

function SearchContextOption({ name, iconUrl }: { name: string; iconUrl?: string | null }) {
  const styles = useStyles()
  // Hooks can't be skipped, so a missing address is passed as an empty string. The check for
  // `iconUrl` below then picks the storefront icon, as a picture that failed to load does.
  const [hasFailed, reportFailure] = usePictureFailure(iconUrl ?? '')
  return (
    <>
      <View style={styles.icon}>
        {iconUrl && !hasFailed ? (
          <Image source={iconUrl} contentFit="cover" onError={reportFailure} style={styles.picture} />
        ) : (
          <Icon name="storefront" size={20} />
        )}
      </View>
      <Text.Body intensity="strong" numberOfLines={2} style={styles.name}>
        {name}
      </Text.Body>
    </>
  )
}

/**
 * The 34-point box includes its 1-point border, which leaves 32 by 32 for the picture. `overflow:
 * 'hidden'` clips it to the rounded corners.
 */
const useStyles = makeStyles((theme) => ({
  group: { gap: theme.Spacing12 },
  icon: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.color.stroke.neutral.weak,
    borderRadius: theme.BorderRadiusRound8,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  name: { flex: 1 },
}))
