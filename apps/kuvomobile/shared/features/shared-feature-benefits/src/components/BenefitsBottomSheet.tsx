/*
 * Lays out the incentives for a bottom sheet: a picture, badge, heading and entries that scroll,
 * above a button that stays in place. The detail is worked out once from the incentives and feeds
 * the badge, the heading and the entries alike. The scroll view comes from the sheet library and
 * has to be rendered inside one of its sheets.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { ScenePlant } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { BenefitsBadge } from './BenefitsBadge'
import { BenefitsDetail } from './BenefitsDetail'
import type { BenefitsDetailProps } from './BenefitsModal'
import { useBenefitsDetail } from './useBenefitsDetail'

/** The content of a sheet. */
export function BenefitsBottomSheet({ hideModal, incentives }: BenefitsDetailProps) {
  const { t } = useTranslation('shared-feature-benefits')
  const styles = useStyles()
  // An empty heading gives way to the translated title below, and without a badge none is drawn.
  const detail = useBenefitsDetail(incentives)
  return (
    <>
      <BottomSheetScrollView {...scrollByKeyboard} style={styles.scroll} contentContainerStyle={styles.content}>
        <View style={styles.scene}>
          <ScenePlant width={200} />
        </View>
        {detail.badge && <BenefitsBadge variant={detail.badge} />}
        <Text.Title variant="screen">{detail.heading || t('title')}</Text.Title>
        <BenefitsDetail {...detail} />
      </BottomSheetScrollView>
      <View style={styles.footer}>
        <Button.Primary isFullWidth onPress={hideModal}>
          {t('close')}
        </Button.Primary>
      </View>
    </>
  )
}

/**
 * The scroll area takes the height that the footer leaves. The gap of the content also parts the
 * entries, which bring no distances of their own.
 */
const useStyles = makeStyles((theme) => ({
  scroll: { flex: 1 },
  content: { gap: theme.Spacing16, paddingVertical: theme.Spacing16 },
  scene: { alignItems: 'center' },
  footer: { paddingTop: theme.Spacing16 },
}))
