import { formatCurrency } from '@kuvo/currency-util-format'
import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { BenefitsRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { Zelvo as ZelvoRecord } from '../../data/documents'
import { ZelvoBenefitStatus } from '../../zelvo/ZelvoBenefitStatus'
import { IconLine } from '../bodies'
import { ClockHeader } from '../ClockHeader'
import { ChallengeCardCarousel } from '../frames'
import { PressableCard } from '../PressableCard'

interface FaceProps {
  zelvo: ZelvoRecord
  onPress: () => void
}

/** The timed promotion on the home. */
export function ZelvoCard({ zelvo }: { zelvo?: ZelvoRecord | null }) {
  const navigation = useKuvoNavigation()
  const open = () => navigation.navigate(BenefitsRoutesNavigator.FEATURE_MODULE_LENDING_ZELVO_DETAILS, { zelvo })
  return (
    <PressableCard hasButton={zelvo?.benefitStatus === ZelvoBenefitStatus.GRANTED} onPress={open}>
      <Zelvo zelvo={zelvo} onPress={open} />
    </PressableCard>
  )
}

export function Zelvo({ zelvo, onPress }: Omit<FaceProps, 'zelvo'> & { zelvo?: ZelvoRecord | null }) {
  if (!zelvo) return null
  const Face = faces[zelvo.benefitStatus] ?? Eligible
  return (
    <ChallengeCardCarousel>
      <Face zelvo={zelvo} onPress={onPress} />
    </ChallengeCardCarousel>
  )
}

const useFaceTexts = (face: string) =>
  useTranslation('feature-module-lending', { keyPrefix: `benefits.zelvo.cards.${face}` }).t

function Eligible({ zelvo }: FaceProps) {
  const t = useFaceTexts('eligible')
  const { winningTransactionInterval, dynamicDiscount } = zelvo
  return (
    <ClockHeader
      caption={t('caption')}
      title={t('title', { dynamicDiscount: `${dynamicDiscount?.calculationPercentage ?? 0}%` })}
      description={t('description', { winningTransactionInterval })}
    />
  )
}

function Redeemed({ zelvo: { winningTransactionInterval } }: FaceProps) {
  const t = useFaceTexts('redeemed')
  return (
    <ClockHeader
      caption={t('caption')}
      title={t('title')}
      description={t('description', { winningTransactionInterval })}
    />
  )
}

function Granted({ zelvo, onPress }: FaceProps) {
  const t = useFaceTexts('granted')
  const styles = useStyles()
  const date = getFormattedDate(zelvo.benefitExpiresAt, DateFormats.COMPACT_LARGE_DATE)
  return (
    <>
      <View style={styles.top}>
        <View style={styles.column}>
          <Text.Body intensity="weak">{t('caption')}</Text.Body>
          <Text.Title variant="subsection" numberOfLines={2}>
            {t('title', { dynamicDiscount: formatCurrency(zelvo.dynamicDiscount?.value || 0) })}
          </Text.Title>
        </View>
        <Icon name="shooting-star" size={24} color="interactive" />
      </View>
      <View style={styles.foot}>
        <Touchable onPress={onPress} style={styles.more}>
          <Text.Interactive color="interactive" intensity="strong">
            {t('view-more')}
          </Text.Interactive>
          <Icon name="chevron-right" size={16} color="interactive" />
        </Touchable>
        <IconLine icon="timer-fast">{t('date', { date, context: date ? undefined : 'undated' })}</IconLine>
      </View>
    </>
  )
}

const faces: Record<string, ComponentType<FaceProps>> = {
  [ZelvoBenefitStatus.GRANTED]: Granted,
  [ZelvoBenefitStatus.REDEEMED]: Redeemed,
  [ZelvoBenefitStatus.ELIGIBLE]: Eligible,
}

const useStyles = makeStyles((theme) => ({
  top: { flexGrow: 1, flexDirection: 'row', gap: theme.Spacing12, padding: theme.Spacing16 },
  column: { flex: 1, gap: theme.Spacing2 },
  foot: { gap: theme.Spacing8, paddingHorizontal: theme.Spacing16, paddingBottom: theme.Spacing12 },
  more: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing4 },
}))
