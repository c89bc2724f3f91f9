/*
 * Puts the component groups on one scrolling page, or a single group when the address names it.
 * The sheet and toast providers wrap the scroll view, so the groups inside can use them and share
 * one instance of each.
 */
import { CustomBottomSheetProvider, ToastProvider } from '@kuvo/ui-components'
import { makeStyles, surface } from '@kuvo/ui-theme'
import type { ComponentType } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { Controls } from './Controls'
import { Fields } from './Fields'
import { Headers } from './Headers'
import { LongList } from './LongList'
import { LongWords } from './LongWords'
import { Marketplace } from './Marketplace'
import { Messages } from './Messages'
import { Navigation } from './Navigation'
import { Offers } from './Offers'
import { Pages } from './Pages'
import { Pictures } from './Pictures'
import { Rows } from './Rows'
import { States } from './States'
import { Surfaces } from './Surfaces'

// /developer/ui-components shows all groups, /developer/ui-components/messages only one.
const groups: Record<string, ComponentType> = {
  rows: Rows,
  marketplace: Marketplace,
  offers: Offers,
  'long-list': LongList,
  'long-words': LongWords,
  controls: Controls,
  fields: Fields,
  headers: Headers,
  messages: Messages,
  navigation: Navigation,
  pages: Pages,
  pictures: Pictures,
  states: States,
  surfaces: Surfaces,
}

export default function UiComponentsPage() {
  const styles = useStyles()
  const { height } = useWindowDimensions()
  // The path splits into '', 'developer', 'ui-components' and 'messages', so index 3 is the group
  // name and must equal a key of `groups`. A missing segment or a trailing slash gives a falsy
  // value and shows all groups; an unknown name shows none. Where there is no `location`, the
  // optional chaining also leads to all groups.
  const only = globalThis.location?.pathname.split('/')[3]
  return (
    // As high as the window, so that sheets and messages have a screen to lie over.
    <View style={{ height }}>
      <CustomBottomSheetProvider>
        <ToastProvider>
          <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
            {Object.entries(groups).map(([name, Group]) => (!only || only === name) && <Group key={name} />)}
          </ScrollView>
        </ToastProvider>
      </CustomBottomSheetProvider>
    </View>
  )
}

/**
 * Padding belongs to the content, not to the scroll view, so it scrolls along with the groups.
 */
const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  screen: { backgroundColor: surface.canvas },
  page: { padding: spacing[6], gap: spacing[8] },
}))
