import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { TouchArea } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Touchable } from '../Touchable/Touchable'
import { ChipFilterVariant } from './ChipFilterVariant'

interface ChipFiltersProps {
  variant: ChipFilterVariant
  label: string
  isActive: boolean
  onPress?: () => void
  startIcon?: IconName | (string & {})
  totalActiveFilters?: number
  disabled?: boolean
  testID?: string
}

export function ChipFilters({
  variant,
  label,
  isActive,
  onPress,
  startIcon,
  totalActiveFilters = 0,
  disabled = false,
  testID,
}: ChipFiltersProps) {
  const styles = useStyles()
  const color = isActive ? 'interactive' : 'neutral'
  const isFramed = isActive && framed.has(variant)
  return (
    <Touchable
      testID={testID}
      onPress={onPress}
      disabled={disabled}
      aria-selected={isActive}
      style={[
        styles.chip,
        styles[variant],
        variant === ChipFilterVariant.PRICE && isActive && styles.withCross,
        isActive && styles.active,
        isFramed && styles.frame,
        disabled && styles.disabled,
      ]}
    >
      <TouchArea />
      {startIcon && <Icon name={startIcon} size={16} color={color} />}
      <Label isActive={isActive} isFramed={isFramed}>
        {label}
      </Label>
      {isActive && totalActiveFilters > 0 ? (
        <View style={styles.count}>
          <Text.Interactive color="interactive" intensity="strong">
            {totalActiveFilters}
          </Text.Interactive>
        </View>
      ) : (
        <>
          {variant === ChipFilterVariant.QUICK_FILTER && <Icon name={IconName.ChevronDown} size={16} color={color} />}
          {isActive && clearable.has(variant) && <Icon name={IconName.Close} size={16} color="interactive" />}
        </>
      )}
    </Touchable>
  )
}

interface LabelProps {
  isActive: boolean
  isFramed: boolean
  children: string
}

function Label({ isActive, isFramed, children }: LabelProps) {
  if (isFramed) {
    return (
      <Text.Title variant="group" color="interactive" intensity="default" numberOfLines={1}>
        {children}
      </Text.Title>
    )
  }
  const Words = isActive ? Text.Interactive : Text.Body
  return (
    <Words color={isActive ? 'interactive' : 'neutral'} intensity={isActive ? 'default' : 'strong'} numberOfLines={1}>
      {children}
    </Words>
  )
}

/** Kinds that show by a frame that they are on. */
const framed = new Set<ChipFilterVariant>(['category', 'toggle', 'merchant'])
/** Kinds whose press takes the filter away again. */
const clearable = new Set<ChipFilterVariant>(['price', 'breadcrumb'])

const useStyles = makeStyles((theme) => {
  const { background, stroke } = theme.color
  const { spacing } = theme
  // The frame has its place before it shows, so that a press moves no neighbour.
  const frame = {
    borderWidth: 2,
    borderColor: 'transparent',
    paddingLeft: spacing[12] - 2,
    paddingRight: spacing[16] - 2,
    paddingVertical: spacing[12] - 2,
  }
  return {
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      minHeight: 44,
      gap: spacing[4],
      paddingLeft: spacing[12],
      paddingRight: spacing[16],
      paddingVertical: spacing[12],
      borderRadius: theme.border.radius.round[12],
      backgroundColor: background.neutral.strong,
      // Rows that scroll clip what lies around a chip: the keyboard's ring goes inside.
      outlineOffset: -4,
    },
    category: frame,
    toggle: frame,
    merchant: { ...frame, paddingRight: spacing[12] - 2 },
    price: { paddingLeft: spacing[16] },
    breadcrumb: { minHeight: 0, paddingRight: spacing[12], paddingVertical: spacing[4] },
    'quick-filter': {},
    'main-filter': {},
    withCross: { paddingRight: spacing[12] },
    active: { backgroundColor: background.interactive.weaker },
    frame: { borderColor: stroke.interactive.default },
    disabled: { backgroundColor: background.neutral.strong, opacity: 0.6 },
    count: {
      width: 20,
      height: 20,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10,
      backgroundColor: background.neutral.weakest,
    },
  }
})
