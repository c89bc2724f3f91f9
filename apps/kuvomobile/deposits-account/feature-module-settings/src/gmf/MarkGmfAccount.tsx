import { ScreenStatus, SFCLogo } from '@kuvo/deposits-ui-components'
import { ConfirmSheet } from '@kuvo/ui-components'
import { Avatar, Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { getFormattedDate } from '@kuvo/util-dates'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { View } from 'react-native'
import { Heading } from '../components/Heading'
import { PageSkeleton } from '../components/PageSkeleton'
import { isUnknown } from '../data-access/RefusedError'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useWords } from '../useWords'
import { FOOTER_TRANSLATION_KEYS, GMF_STATUS_TRANSLATION_KEYS, GmfAccountState } from './GmfAccountState'
import { MarkGmfAccountProvider, useMarkGmfAccountContext } from './MarkGmfAccountContext'

/** The tax on what leaves the account, and the way to be exempt from it. */
export const MarkGmfAccount = () => (
  <MarkGmfAccountProvider>
    <Content />
  </MarkGmfAccountProvider>
)

function Content() {
  const { statuses, gmfState } = useMarkGmfAccountContext()
  if (statuses.isPending) return <PageSkeleton blocks={[40, 40, 40]} />
  if (statuses.isError) return <Failed />
  return gmfState === GmfAccountState.NotExempt ? <GmfInfo /> : <GmfStatus state={gmfState} />
}

function Failed() {
  const words = useWords('gmf-account')['error-state']
  const navigation = useKuvoNavigation()
  return (
    <SettingsLayout>
      <ScreenStatus
        icon={IconName.Warning}
        title={words.title}
        subtitle={words.description}
        closeButtonLabel={words['close-button']}
        onClose={navigation.goBack}
      />
    </SettingsLayout>
  )
}

function GmfInfo() {
  const styles = useStyles()
  const { title, sections } = useWords('gmf-account').info
  return (
    <SettingsLayout>
      <View style={styles.info}>
        <Heading title={title} />
        {sections.map((section) => (
          <View key={section.title} style={styles.section}>
            <Text.Title variant="subsection">{section.title}</Text.Title>
            {section.items.map((item) => (
              <View key={item} style={styles.item}>
                <Text.Body variant="large">•</Text.Body>
                <Text.Body variant="large" style={styles.text}>
                  {item}
                </Text.Body>
              </View>
            ))}
          </View>
        ))}
      </View>
      <Footer />
    </SettingsLayout>
  )
}

const badges = {
  [GmfAccountState.Error]: ['danger', IconName.Warning],
  [GmfAccountState.PendingExemption]: ['info', IconName.TimerFast],
  [GmfAccountState.PendingExemptionRemoval]: ['info', IconName.TimerFast],
  [GmfAccountState.Exempt]: ['success', IconName.Success],
} as const

function GmfStatus({ state }: { state: Exclude<GmfAccountState, typeof GmfAccountState.NotExempt> }) {
  const styles = useStyles()
  const { effectiveDate } = useMarkGmfAccountContext()
  const date = getFormattedDate(effectiveDate, 'LARGE_DATE')
  const words = useWords('gmf-account', { date }).status[GMF_STATUS_TRANSLATION_KEYS[state]]
  const [color, icon] = badges[state]
  return (
    <SettingsLayout>
      <View style={styles.status}>
        <Avatar.Icon color={color} icon={<Icon name={icon} color={color} intensity="700" />} style={styles.badge} />
        <Heading title={words.title}>{words.description}</Heading>
        {date && 'since' in words ? <Text.Body variant="large">{words.since}</Text.Body> : null}
      </View>
      <Footer />
    </SettingsLayout>
  )
}

function Footer() {
  const styles = useStyles()
  const words = useWords('gmf-account')
  const { gmfState, handleFooterButtonPress, handleRemoval, isUpdatingAccountGmfExemption, removal } =
    useMarkGmfAccountContext()
  return (
    <View style={styles.footer}>
      <Button.Primary isFullWidth isLoading={isUpdatingAccountGmfExemption} onPress={handleFooterButtonPress}>
        {words.footer[FOOTER_TRANSLATION_KEYS[gmfState]].button}
      </Button.Primary>
      <SFCLogo style={styles.mark} />
      <ConfirmSheet
        ref={removal}
        title={words.removal.title}
        description={words.removal.description}
        confirmLabel={words.removal.confirm}
        cancelLabel={words.removal.cancel}
        failedText={(failure) => (isUnknown(failure) ? words.removal.unsure : words.removal.failed)}
        onConfirm={handleRemoval}
      />
    </View>
  )
}

const useStyles = makeStyles(({ spacing }) => ({
  info: { flexGrow: 1, gap: spacing[24] },
  section: { gap: spacing[8] },
  item: { flexDirection: 'row', gap: spacing[8], paddingLeft: spacing[8] },
  text: { flex: 1 },
  status: { flexGrow: 1, gap: spacing[24], paddingTop: spacing[32] },
  badge: { borderRadius: 12 },
  footer: { alignItems: 'center', gap: spacing[16] },
  mark: { width: '50%', height: 32 },
}))
