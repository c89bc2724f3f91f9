import { NavbarBottomPadding, TopTabScroller } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import type { ProfileItem, ProfileSection } from '../sections/types'
import { VersionNotice } from '../version/VersionNotice'
import { BackRow } from './BackRow'
import { GreetingHeader } from './GreetingHeader'
import { IncentivesBanner } from './IncentivesBanner'
import { MainProfileContent } from './MainProfileContent'
import { type ProfileContextValue, ProfileMainContext } from './ProfileMainContext'

interface MainProps {
  optionsList: ProfileSection[]
  /** What people come here for most. */
  actionList: ProfileItem[]
  context: ProfileContextValue
}

/** The profile of credit customers and of guests. */
export function Main({ optionsList, actionList, context }: MainProps) {
  const styles = useStyles()
  return (
    <ProfileMainContext value={context}>
      <TopTabScroller navigation={useKuvoNavigation().getParent()}>
        <ScrollView style={styles.page}>
          <MorningWall />
          <SafeAreaView edges={['top']} style={styles.content}>
            <BackRow />
            <GreetingHeader actions={actionList} />
            <VersionNotice />
            <IncentivesBanner />
            {optionsList.map(({ name, list }, index) => (
              <MainProfileContent key={name ?? index} title={name} optionList={list} />
            ))}
          </SafeAreaView>
          <View style={styles.footer}>
            <NavbarBottomPadding />
          </View>
        </ScrollView>
      </TopTabScroller>
    </ProfileMainContext>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { gap: theme.Spacing24, paddingTop: theme.Spacing16, paddingHorizontal: theme.Spacing24 },
  footer: { width: '100%' },
}))
