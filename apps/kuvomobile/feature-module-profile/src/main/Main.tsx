/*
 * Lays out one scrolling page: the top row, the greeting with its actions, the version notice, the
 * incentives, the benefits, then one block per section and the version line. The context is
 * provided around all of it, so that the banner can call the hook inside without it being passed
 * down. The educational page stands beside the scroller, not in it, and gets its props from the
 * same hook that supplies the extra rows.
 */
import { NavbarBottomPadding, TopTabScroller } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { EducationalPage } from '../education/EducationalPage'
import { useSetEducationalPage } from '../education/useSetEducationalPage'
import { PROFILE_LIST_TYPE } from '../PROFILE_LIST_TYPE'
import type { ProfileItem, ProfileSection } from '../sections/types'
import { VersionLine } from '../version/VersionLine'
import { VersionNotice } from '../version/VersionNotice'
import { GreetingHeader } from './GreetingHeader'
import { IncentivesBanner } from './IncentivesBanner'
import { MainProfileContent } from './MainProfileContent'
import { MyBenefits } from './MyBenefits'
import { type ProfileContextValue, ProfileMainContext } from './ProfileMainContext'
import { TopRow } from './TopRow'
import { useIsInTab } from './useIsInTab'

interface MainProps {
  /**
   * The order here is the order on the screen. A section without a name is keyed by its index, so
   * several of them can stand side by side.
   */
  optionsList: ProfileSection[]
  /** What people come here for most. */
  actionList: ProfileItem[]
  context: ProfileContextValue
}

/** The profile of credit customers and of guests. */
export function Main({ optionsList, actionList, context }: MainProps) {
  const styles = useStyles()
  const isInTab = useIsInTab()
  // The entrances are appended to sections of type ACTIVITY only. That makes a new array each
  // time, so the caller's list is never changed; without such a section the entrances appear
  // nowhere.
  const { educationalPage, entrances } = useSetEducationalPage()
  return (
    <ProfileMainContext value={context}>
      <TopTabScroller navigation={useKuvoNavigation().getParent()}>
        <ScrollView style={styles.page}>
          <MorningWall />
          <SafeAreaView edges={['top']} style={styles.content}>
            <TopRow />
            <GreetingHeader actions={actionList} />
            <VersionNotice />
            <IncentivesBanner />
            <MyBenefits />
            {optionsList.map(({ name, type, list }, index) => (
              <MainProfileContent
                key={name ?? index}
                title={name}
                optionList={type === PROFILE_LIST_TYPE.ACTIVITY ? [...list, ...entrances] : list}
              />
            ))}
          </SafeAreaView>
          <View style={styles.footer}>
            <VersionLine />
            {isInTab && <NavbarBottomPadding />}
          </View>
        </ScrollView>
      </TopTabScroller>
      <EducationalPage {...educationalPage} />
    </ProfileMainContext>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { gap: theme.Spacing24, paddingTop: theme.Spacing16, paddingHorizontal: theme.Spacing24 },
  footer: { width: '100%', paddingTop: theme.Spacing24, paddingBottom: 38 },
}))
