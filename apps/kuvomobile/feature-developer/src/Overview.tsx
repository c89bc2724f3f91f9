import { LogoKuvo, MorningWall } from '@kuvo/ui-icons'
import { Icon, IconName, NavButton, Tabs, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Pressable, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Events } from './events/Events'
import { Flags } from './flags/Flags'
import { Row } from './Row'
import { Session } from './session/Session'

interface OverviewProps {
  journey: string
  galleries: string[]
  onOpenGallery: (name: string) => void
  onClose?: () => void
}

export function Overview({ journey, galleries, onOpenGallery, onClose }: OverviewProps) {
  const styles = useStyles()
  const insets = useSafeAreaInsets()
  return (
    <View style={{ paddingBottom: insets.bottom + 38 }}>
      <MorningWall />
      <View style={[styles.content, { paddingTop: insets.top + 24 }]}>
        <View style={styles.head}>
          <LogoKuvo width={88} />
          {onClose && (
            <NavButton.Ghost
              icon={<Icon name={IconName.Close} />}
              accessibilityLabel="Close"
              style={styles.close}
              onPress={onClose}
            />
          )}
        </View>
        <Text.Title variant="screen">For developers</Text.Title>
        <Tabs defaultValue="Flags">
          <Tabs.List>
            {['Flags', 'Events', 'Session', 'Gallery'].map((tab) => (
              <Tabs.Trigger key={tab} value={tab}>
                {tab}
              </Tabs.Trigger>
            ))}
          </Tabs.List>
          <Tabs.Content value="Flags">
            <Flags />
          </Tabs.Content>
          <Tabs.Content value="Events">
            <Events />
          </Tabs.Content>
          <Tabs.Content value="Session">
            <Session journey={journey} />
          </Tabs.Content>
          <Tabs.Content value="Gallery">
            {galleries.map((name) => (
              <Pressable key={name} role="link" onPress={() => onOpenGallery(name)}>
                <Row title={name}>
                  <Icon name={IconName.ChevronRight} size={20} intensity="600" />
                </Row>
              </Pressable>
            ))}
          </Tabs.Content>
        </Tabs>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 40 },
  close: { marginRight: -spacing[3] },
  content: { gap: spacing[5], paddingHorizontal: spacing[6] },
}))
