/*
 * Draws one address as a card that can be chosen, with a button for what else can be done with it.
 * The card holds no state: whether it is selected comes from the parent, and a choice goes back to
 * it as an id. The radio button and the three dots lie side by side rather than one inside the
 * other, so opening the menu doesn't choose the address.
 */
import { Touchable } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { Icon, RadioButton, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { ShippingAddress } from '../../../data/types'

export interface AddressRadioCardProps
  extends Pick<ShippingAddress, 'addressId' | 'name' | 'formattedStreetAddress' | 'formattedStateAndCity'> {
  isSelected: boolean
  /** What else can be done with it. */
  onThreeDotsIconPress?: () => void
  /**
   * Gets the id, so that one function can serve all the cards.
   */
  onValueChange: (addressId: string) => void
}

export function AddressRadioCard({
  addressId,
  isSelected,
  name,
  formattedStreetAddress,
  formattedStateAndCity,
  onThreeDotsIconPress,
  onValueChange,
}: AddressRadioCardProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.address-management.optimal' })
  const styles = useStyles()
  // The name and street are set in stronger type when selected; the city line stays as it is.
  const intensity = isSelected ? 'strong' : 'default'
  // Name and street are cut to one line on the screen, but the label for screen readers holds them
  // in full, without the empty parts. The three dots are labelled with the name, or with the
  // street when there is none, so that the buttons can be told apart.
  return (
    <View testID="address-radio-card-container" style={[styles.card, isSelected && styles.chosen]}>
      <RadioButton
        testID="radio-button"
        value={addressId}
        checked={isSelected}
        onValueChange={onValueChange}
        accessibilityLabel={[name, formattedStreetAddress, formattedStateAndCity].filter(Boolean).join(', ')}
        style={styles.radio}
      >
        <View style={styles.texts}>
          {name ? (
            <Text.Title variant="group" intensity={intensity} numberOfLines={1} testID="address-name-text">
              {name}
            </Text.Title>
          ) : null}
          {formattedStreetAddress ? (
            <Text.Body intensity={intensity} numberOfLines={1} testID={`address-street-address-text-${addressId}`}>
              {formattedStreetAddress}
            </Text.Body>
          ) : null}
          <Text.Body>{formattedStateAndCity}</Text.Body>
        </View>
      </RadioButton>
      <Touchable
        aria-label={t('more', { name: name || formattedStreetAddress })}
        testID="button-icon-container"
        onPress={() => onThreeDotsIconPress?.()}
        style={styles.more}
      >
        <Icon name={IconName.DotsThree} size={24} />
      </Touchable>
    </View>
  )
}

/**
 * The radio part takes the width that is left, and the three dots don't shrink, so a long address
 * can't squeeze them.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    flexDirection: 'row',
    gap: theme.Spacing8,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.uiKit.colors.neutral[200],
    borderRadius: 24,
  },
  chosen: { backgroundColor: theme.uiKit.colors.neutral[100] },
  radio: { flex: 1, gap: theme.Spacing12 },
  texts: { flex: 1, gap: theme.Spacing2 },
  more: { flexShrink: 0, alignSelf: 'flex-start' },
}))
