/*
 * Lays out a scrolling page with a way back, a greeting, one block per section and the app's
 * version. It provides the same context as the other profile page, though nothing it draws
 * directly here reads it. The top inset is a view of its own above the scroller, so the content
 * never scrolls under the status bar.
 */
import { NavbarBottomPadding, TopTabScroller } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import type { ProfileSection } from '../sections/types'
import { useGetAppVersionData } from '../version/useGetAppVersionData'
import { BackRow } from './BackRow'
import { GreetingHeaderCF } from './GreetingHeaderCF'
import { MainProfileContent } from './MainProfileContent'
import { type ProfileContextValue, ProfileMainContext } from './ProfileMainContext'

interface SettingsCFProps {
  /**
   * The names serve as React keys, with an empty string for a missing one. They must therefore
   * differ, and at most one section may go without.
   */
  optionsList: ProfileSection[]
  context: ProfileContextValue
}

/** The savers' profile. */
export function SettingsCF({ optionsList, context }: SettingsCFProps) {
  const styles = useStyles()
  // As long as no version is known the line is left out, so a bare "v" never shows.
  const { appVersionUser } = useGetAppVersionData()
  return (
    <ProfileMainContext value={context}>
      <SafeAreaView edges={['top']} style={styles.top} />
      <TopTabScroller navigation={useKuvoNavigation().getParent()}>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <BackRow />
          <GreetingHeaderCF />
          <View style={styles.sections}>
            {optionsList.map(({ name, list }) => (
              <MainProfileContent key={name ?? ''} title={name} optionList={list} isOnSettingsCF />
            ))}
            {appVersionUser ? <Text.Body align="center">{`v${appVersionUser}`}</Text.Body> : null}
          </View>
          <NavbarBottomPadding />
        </ScrollView>
      </TopTabScroller>
    </ProfileMainContext>
  )
}

const useStyles = makeStyles((theme) => ({
  top: { flexGrow: 0, backgroundColor: theme.ColorBackgroundBaseWeakest },
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { gap: theme.Spacing24, paddingHorizontal: theme.Spacing24 },
  sections: { gap: theme.Spacing24 },
}))
