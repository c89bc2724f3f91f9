import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { Choice } from '../choices/choicesOf'
import { SizeBoxes } from '../choices/SizeBoxes'
import { Swatches } from '../choices/Swatches'
import { useSizeGuide } from '../choices/useSizeGuide'

interface ChoicesProps {
  choices: Choice<{ images: readonly { imageUrl: string }[] }>[]
  sizeGuide?: string
  onPick: (label: string, value: string) => void
}

/** What there is to choose of a product. */
export function Choices({ choices, sizeGuide, onPick }: ChoicesProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details.sizes-guide-modal' })
  const styles = useStyles()
  const openGuide = useSizeGuide(sizeGuide)
  return choices.map((choice) => {
    const { label, isColour, values, selected } = choice
    const pick = (value: string) => onPick(label, value)
    return (
      <View key={label} style={styles.section}>
        <View style={styles.head}>
          <Text.Title variant="subsection">{label}</Text.Title>
          {isColour && <Text.Body>{selected}</Text.Body>}
          {!isColour && openGuide && (
            <Text.Title variant="group" color="interactive" onPress={openGuide} style={styles.guide}>
              {t('title')}
            </Text.Title>
          )}
        </View>
        {isColour ? (
          <Swatches
            colors={values.map(({ value, item }) => ({ name: value, label, image: item.images[0]?.imageUrl ?? '' }))}
            selectedColor={selected}
            onSelectColor={pick}
          />
        ) : (
          <SizeBoxes choice={choice} onSelect={pick} />
        )}
      </View>
    )
  })
}

const useStyles = makeStyles((theme) => ({
  section: { gap: theme.Spacing12 },
  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: theme.Spacing16 },
  guide: { textDecorationLine: 'underline' },
}))
