import { DawnCover } from '@kuvo/ui-icons'
import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { fontSize, makeStyles, surface, textStyleOf } from '@kuvo/ui-theme'
import { type ReactNode, type RefObject, use } from 'react'
import { type HostInstance, ScrollView, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { CashFlowLayout } from '../CashFlowLayout/CashFlowLayout'
import { CurrencyV2 } from '../Currency/CurrencyV2'
import type { FormattedAmount } from '../Currency/formatted'
import { OnHorizon, StatusAvatar } from './StatusAvatar'

interface FrameProps {
  /** What the light says: the money has arrived, or it's on its way. Without either there is no sun. */
  cover?: 'arrived' | 'on-its-way'
  /** For a picture of all that the frame holds. */
  viewShotRef?: RefObject<HostInstance | null>
  /** Begins with the frame's own header, or with a `TransactionSummaryHeader`. */
  children: ReactNode
}

function Frame({ cover, viewShotRef, children }: FrameProps) {
  const top = use(SafeAreaInsetsContext)?.top ?? 0
  const styles = useStyles()
  return (
    <ScrollView
      {...scrollByKeyboard}
      style={[styles.fill, cover && styles.ground]}
      showsVerticalScrollIndicator={false}
    >
      <View ref={viewShotRef} collapsable={false} style={cover && styles.ground}>
        {cover && <DawnCover rise={cover === 'arrived' ? 'full' : 'half'} />}
        <OnHorizon value={cover !== undefined}>
          <View style={[styles.content, cover ? styles.onHorizon : { paddingTop: top + 64 }]}>{children}</View>
        </OnHorizon>
      </View>
    </ScrollView>
  )
}

interface HeaderProps {
  icon: IconName | (string & {})
  color: 'success' | 'warning' | 'danger'
  title: string
  description?: string
  /** The number of the page. */
  amount?: Partial<FormattedAmount> | null
}

function Header({ icon, color, title, description, amount }: HeaderProps) {
  const styles = useStyles()
  return (
    <View style={styles.header}>
      <StatusAvatar color={color} icon={<Icon name={icon} color={color} intensity="700" />} />
      <View style={styles.words}>
        <Text.Title variant={amount ? 'section' : 'screen'} role="heading">
          {title}
        </Text.Title>
        {amount ? <CurrencyV2.Title formatted={amount} style={textStyleOf(fontSize.moneyHero)} /> : null}
        {description ? (
          <Text.Body variant="large" intensity="weak">
            {description}
          </Text.Body>
        ) : null}
      </View>
    </View>
  )
}

/** How a transfer or a top-up ended: the whole of its last screen, above the footer. */
export const TransactionFeedback = Object.assign(Frame, { Header, Footer: CashFlowLayout.Footer })

const useStyles = makeStyles(({ uiKit: { size, spacing } }) => ({
  fill: { flex: 1 },
  ground: { backgroundColor: surface.canvas },
  content: { gap: spacing[6], paddingHorizontal: spacing[6], paddingBottom: spacing[6] },
  // The horizon goes through the middle of the avatar.
  onHorizon: { marginTop: -size[24] },
  header: { gap: spacing[4] },
  words: { gap: spacing[2] },
}))
