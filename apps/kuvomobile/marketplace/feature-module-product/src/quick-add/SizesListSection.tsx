import { Touchable } from '@kuvo/ui-components'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { Choice } from '../choices/choicesOf'
import { SizeBoxes } from '../choices/SizeBoxes'
import { useSizeGuide } from '../choices/useSizeGuide'

interface SizesListSectionProps {
  choice: Choice<unknown>
  onSelect: (value: string) => void
  /** A picture; without it there is no guide to open. */
  sizeGuide?: string
}

export function SizesListSection({ choice, onSelect, sizeGuide }: SizesListSectionProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details.sizes-guide-modal' })
  const styles = useStyles()
  const openGuide = useSizeGuide(sizeGuide)
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Typography variant="TitleMdStrong">{choice.label}</Typography>
        <Touchable
          disabled={!openGuide}
          aria-disabled={!openGuide}
          onPress={openGuide}
          style={[styles.guide, !openGuide && styles.off]}
        >
          <Icon name="info" size={20} />
          <Text.Title variant="group">{t('title')}</Text.Title>
        </Touchable>
      </View>
      <SizeBoxes choice={choice} onSelect={onSelect} />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  section: { gap: theme.Spacing12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing16 },
  guide: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  off: { opacity: 0.3 },
}))
