import { CurrencyV2, FogafinLogo, SFCLogo } from '@kuvo/deposits-ui-components'
import type { DepositsAccountStage } from '@kuvo/shared-bff-util-documents'
import { useDepositsAccount } from '@kuvo/shared-state'
import { KuvoCfTag, Touchable, type TouchableProps } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { ScenePlant } from '@kuvo/ui-icons'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { DepositsAccountConstants } from '../DepositsAccountConstants'
import { CardGround } from './CardGround'

const hidden = '$ ****,**'

interface ActiveAccountProps {
  savingsBalance: string
  onPress: () => void
}

function ActiveAccount({ savingsBalance, onPress }: ActiveAccountProps) {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'home-fc-card.active-account' })
  const { amountVisible } = useDepositsAccount()
  return (
    <Card onPress={onPress} isSunny>
      <View>
        <Text.Interactive intensity="strong">{t('title')}</Text.Interactive>
        <CurrencyV2.Title
          isOneLine
          formatted={{ full: amountVisible ? savingsBalance : hidden }}
          variant="section"
          intensity="strong"
          numberOfLines={1}
          adjustsFontSizeToFit
        />
        <Text.Body variant="large">{t('subtitle')}</Text.Body>
      </View>
    </Card>
  )
}

interface CreateAccountProps {
  status: DepositsAccountStage
  onPress: () => void
}

function CreateAccount({ status, onPress }: CreateAccountProps) {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'home-fc-card.create-account-title' })
  const key = DepositsAccountConstants.STATUS_TITLE_KEYS[status]
  return (
    <Card onPress={onPress}>
      <View style={useStyles().invitation}>
        <ScenePlant width={48} height={48} />
        <Text.Title align="center">{key && t(key)}</Text.Title>
      </View>
    </Card>
  )
}

function ErrorAccount({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'home-fc-card' })
  return (
    <Card onPress={onPress}>
      <View>
        <Text.Title>{t('active-account.title')}</Text.Title>
        <Text.Body>{t('create-account-title.error')}</Text.Body>
      </View>
    </Card>
  )
}

function Loading() {
  const styles = useStyles()
  return (
    <View style={[styles.card, styles.loading]}>
      <Skeleton style={styles.bar} />
      <View style={styles.lines}>
        <Skeleton style={[styles.line, { width: '70%' }]} />
        <Skeleton style={[styles.line, { width: '85%' }]} />
        <Skeleton style={[styles.line, { width: '60%' }]} />
      </View>
      <Skeleton style={styles.bar} />
    </View>
  )
}

export const Variants = { ActiveAccount, CreateAccount, ErrorAccount, Loading }

interface CardProps extends TouchableProps {
  isSunny?: boolean
}

/** What all but the waiting one share: the ground, and who keeps the money and watches over it. */
function Card({ isSunny, children, ...rest }: CardProps) {
  const styles = useStyles()
  return (
    <Touchable {...rest} style={styles.card}>
      <CardGround isSunny={isSunny} />
      <View style={styles.row}>
        <KuvoCfTag />
        <FogafinLogo isSmall style={styles.insurer} />
      </View>
      {children}
      <View style={styles.row}>
        <SFCLogo isSmall style={styles.supervisor} />
        <Icon name={IconName.Right} size={24} />
      </View>
    </Touchable>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  card: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: theme.Spacing8,
    padding: theme.Spacing12,
    overflow: 'hidden',
    borderRadius: borderRadius.xl,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing4 },
  insurer: { width: 62, height: 18, flexShrink: 1 },
  supervisor: { width: 100, height: 10, flexShrink: 1 },
  invitation: { alignItems: 'center', gap: theme.Spacing8 },
  loading: { borderWidth: 1, borderColor: colors.neutral[200] },
  bar: { width: '100%', height: 24 },
  lines: { gap: theme.Spacing8 },
  line: { height: 16 },
}))
