/*
 * Shows one size as a box to press, with the role of a radio button. It keeps no state: the parent
 * says whether the size is chosen or available and what a press does. A sold-out size is faded and
 * gets its own label, but its press still reaches the parent.
 */
import { Touchable } from '@kuvo/ui-components'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { KuvoV2Light } from '@kuvo/ui-theme'
import { memo } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'

interface ItemSizeCheckboxProps {
  /**
   * Beyond 14 characters the text takes the Xs variant: "Extra Large" has 11 and keeps the Sm one.
   * What doesn't fit in two lines ends in an ellipsis.
   */
  value: string
  /** A sold-out size can be looked at. */
  isAvailable: boolean
  /**
   * Can be true for a sold-out size as well; the box is then faded and outlined at once.
   */
  isSelected: boolean
  onPress: () => void
  width?: number
}

/**
 * memo compares props one by one, so it only saves a render if the parent passes the same onPress
 * again.
 */
export const ItemSizeCheckbox = memo(function ItemSizeCheckbox({
  value,
  isAvailable,
  isSelected,
  onPress,
  width,
}: ItemSizeCheckboxProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details-modal' })
  return (
    <Touchable
      role="radio"
      aria-label={isAvailable ? undefined : `${value}, ${t('sold-out')}`}
      aria-checked={isSelected}
      activeOpacity={isAvailable ? 0.5 : 0.3}
      onPress={onPress}
      style={[
        styles.box,
        { width },
        !isAvailable && styles.unavailable,
        isAvailable && !isSelected && styles.idle,
        isSelected && styles.selected,
      ]}
    >
      <Typography
        variant={value.length > 14 ? 'TitleXsDefault' : 'TitleSmDefault'}
        color={isSelected ? 'ColorTextPrimaryDefault' : 'ColorTextBaseWeak'}
        numberOfLines={2}
        ellipsizeMode="tail"
        theme={KuvoV2Light}
        style={styles.text}
      >
        {value}
      </Typography>
    </Touchable>
  )
})

/**
 * The border is 2 wide in each state and has the fill's colour until the size is selected, so
 * selecting changes a colour and moves nothing.
 */
const styles = StyleSheet.create({
  box: {
    minWidth: 64,
    maxWidth: 144,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 4,
    borderWidth: 2,
    borderRadius: KuvoV2Light.BorderRadiusRound16,
    borderColor: KuvoV2Light.ColorBackgroundBaseDefault,
    backgroundColor: KuvoV2Light.ColorBackgroundBaseDefault,
    overflow: 'hidden',
  },
  unavailable: { opacity: 0.3 },
  idle: {
    borderColor: KuvoV2Light.ColorBackgroundBaseStronger,
    backgroundColor: KuvoV2Light.ColorBackgroundBaseStronger,
  },
  selected: { borderColor: KuvoV2Light.ColorBorderPrimaryDefault },
  text: { textAlign: 'center' },
})
