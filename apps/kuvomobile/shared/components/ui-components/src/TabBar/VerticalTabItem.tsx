/*
 * Draws one entry of the dark menu beside the tab bar, an icon above its label. Icon and label
 * keep the same light ink in both states; selection shows in the icon's drawing and in full
 * opacity, and is passed on to assistive technology by `aria-selected`.
 */
import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { KuvoV1Light } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '../Touchable/Touchable'

interface VerticalTabItemProps {
  label: string
  onPress: () => void
  selected: boolean
  defaultIcon: string
  selectedIcon: string
}

export const VerticalTabItem = ({ label, onPress, selected, defaultIcon, selectedIcon }: VerticalTabItemProps) => (
  <Touchable aria-selected={selected} onPress={onPress} style={styles.item}>
    <View style={[styles.content, !selected && styles.weak]}>
      <Icon name={selected ? selectedIcon : defaultIcon} size="sm" color="ColorIconInvertDefault" />
      <Typography variant="CaptionXsStrong" color="ColorTextInvertDefault">
        {label}
      </Typography>
    </View>
  </Touchable>
)

/**
 * The fading applies to the content and not to the item, so the focus outline keeps its full
 * strength. Its negative offset draws it inside the item's edge.
 */
const styles = StyleSheet.create({
  item: {
    width: KuvoV1Light.Size56,
    height: KuvoV1Light.Size48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: KuvoV1Light.BorderRadiusRound8,
    outlineColor: 'white',
    outlineOffset: -2,
  },
  content: { alignItems: 'center' },
  // The weak inks are made for a light ground and can't be read on this dark one.
  weak: { opacity: 0.65 },
})
