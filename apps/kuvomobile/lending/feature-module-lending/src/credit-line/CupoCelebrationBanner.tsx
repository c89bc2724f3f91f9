import { formatCurrency } from '@kuvo/currency-util-format'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { Icon, IconName, Typography } from '@kuvo/ui-components-mobile-legacy'
import { TouchArea } from '@kuvo/ui-primitives'
import { borderRadius, colors, makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { Pressable, View } from 'react-native'
import { useCelebration } from './useCelebration'

export const CelebrationBannerMode = {
  /** By itself. */
  BANNER: 'BANNER',
  /** At the foot of the credit line's card, which it closes. */
  ON_CUPO_COMPONENT: 'ON_CUPO_COMPONENT',
} as const
export type CelebrationBannerMode = keyof typeof CelebrationBannerMode

/** Good news about the credit line. */
export function CupoCelebrationBanner({ mode }: { mode: CelebrationBannerMode }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'celebration' })
  const { news, close } = useCelebration()
  const total = useAppSelector(({ lending }) => lending.kuvoCupo.totalKuvoCupo)
  const styles = useStyles()
  if (!news) return null
  return (
    <View style={[styles.container, mode === CelebrationBannerMode.BANNER && styles.alone]}>
      <Icon name={IconName.Confetti} size="sm" color="ColorIconBaseStrong" />
      <Typography role="status" variant="BodyMdStrong" color="ColorTextBaseStrong" style={styles.text}>
        {t(news, { amount: formatCurrency(total) })}
      </Typography>
      <Pressable role="button" aria-label={t('close')} onPress={close} style={styles.close}>
        <TouchArea />
        <Icon name={IconName.Close} size="xs" color="ColorIconBaseStrong" />
      </Pressable>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  container: {
    alignItems: 'center',
    gap: theme.Spacing8,
    paddingVertical: theme.Spacing16,
    paddingHorizontal: theme.Spacing48,
    borderBottomLeftRadius: borderRadius.xl,
    borderBottomRightRadius: borderRadius.xl,
    backgroundColor: colors.orange[100],
  },
  alone: { borderRadius: borderRadius.xl },
  text: { textAlign: 'center' },
  close: { position: 'absolute', top: theme.Spacing16, right: theme.Spacing16 },
}))
