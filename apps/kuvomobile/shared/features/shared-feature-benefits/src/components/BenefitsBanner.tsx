/*
 * Shows a picture as a button that opens the incentives. If the hook gives nothing to open, the
 * picture stays but takes no press.
 */
import type { LendingIncentive } from '@kuvo/shared-state'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { useTranslation } from 'react-i18next'
import { Pressable } from 'react-native'
import { useBenefitsModal } from './useBenefitsModal'

interface BenefitsBannerProps {
  /** Its address. */
  image: string
  incentives?: LendingIncentive[]
}

export function BenefitsBanner({ image, incentives }: BenefitsBannerProps) {
  const { t } = useTranslation('shared-feature-benefits')
  const styles = useStyles()
  const open = useBenefitsModal(incentives)
  return (
    <Pressable role="button" aria-label={t('open')} disabled={!open} onPress={open} style={styles.frame}>
      <Image source={{ uri: image }} contentFit="contain" style={styles.image} />
    </Pressable>
  )
}

/**
 * The frame narrows with its parent but keeps its height. In 320 it is 320 by 156, and a picture
 * of 360 by 156 is drawn whole at about 320 by 139.
 */
const useStyles = makeStyles(() => ({
  frame: { width: 360, height: 156, maxWidth: '100%', overflow: 'hidden' },
  image: { width: '100%', height: '100%' },
}))
