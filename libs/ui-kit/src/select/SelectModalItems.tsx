import { pressBySpace } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { Pressable, View } from 'react-native'
import { Icon } from '../icon/Icon'
import { Text } from '../text/Text'
import { isEntryArray, type SelectItem, type SelectItems } from './items'

interface SelectModalItemsProps {
  items: SelectItems
  value?: string | null
  onSelect: (value: string) => void
}

export function SelectModalItems({ items, value, onSelect }: SelectModalItemsProps) {
  const styles = useStyles()
  if (!isEntryArray(items)) {
    return items.map((item) => (
      <ModalItem key={item.key ?? item.value} item={item} isSelected={item.value === value} onSelect={onSelect} />
    ))
  }
  return items.map((entry, index) => {
    if (entry.type === 'divider') return <View key={entry.key ?? `divider-${index}`} style={styles.divider} />
    if (entry.type === 'label') {
      return (
        <Text.Title key={entry.key ?? `label-${index}`} variant="group" intensity="600" style={styles.heading}>
          {entry.label}
        </Text.Title>
      )
    }
    const isSelected = entry.value === value
    return <ModalItem key={entry.key ?? entry.value} item={entry} isSelected={isSelected} isEntry onSelect={onSelect} />
  })
}

interface ModalItemProps {
  item: SelectItem
  isSelected: boolean
  /** In a list with headings, a chosen row's icon stays neutral. */
  isEntry?: boolean
  onSelect: (value: string) => void
}

function ModalItem({ item, isSelected, isEntry = false, onSelect }: ModalItemProps) {
  const styles = useStyles()
  const { label, value, image, icon, disabled = false } = item
  const selectedInk = isEntry ? { intensity: '900' } : { color: 'kuvo', intensity: '700' }
  return (
    <Pressable
      accessibilityRole="radio"
      {...pressBySpace}
      accessibilityLabel={label}
      aria-checked={isSelected}
      disabled={disabled}
      onPress={() => onSelect(value)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, disabled && styles.disabled]}
    >
      {image ? (
        <Image source={image} contentFit="contain" style={styles.image} />
      ) : icon ? (
        <Icon name={icon} size={20} {...(isSelected ? selectedInk : { intensity: '600' })} />
      ) : null}
      <Text.Body
        variant="large"
        intensity={isSelected ? '900' : '700'}
        style={[styles.text, isSelected && styles.selected]}
      >
        {label}
      </Text.Body>
      {isSelected && <Icon name="check" size={20} color="kuvo" intensity="700" />}
    </Pressable>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, fontWeight, spacing } }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    gap: spacing[3],
    paddingVertical: spacing[2],
    paddingHorizontal: spacing[3],
    marginHorizontal: -spacing[3],
    borderRadius: borderRadius.md,
    outlineColor: colors.kuvo[700],
    outlineOffset: -2,
  },
  pressed: { backgroundColor: colors.neutral[100] },
  disabled: { opacity: 0.4 },
  image: { width: 32, height: 32, borderRadius: borderRadius.default },
  text: { flex: 1 },
  selected: { fontWeight: fontWeight.semiBold },
  divider: { height: 1, marginVertical: spacing[2], backgroundColor: colors.neutral[200] },
  heading: { paddingTop: spacing[4], paddingBottom: spacing[1] },
}))
