import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentRef, useEffect, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { getTabZIndex } from '../TabList/getTabZIndex'
import { Touchable } from '../Touchable/Touchable'

interface CustomTabsProps {
  tabs: { key: string; label: string }[]
  /** The selected tab's key. */
  value?: string
  onChange: (key: string) => void
  /** How far each tab lies over its neighbour. */
  overlapPx?: number
}

const margin = 16

/** A row of text tabs that scrolls sideways; the selected one is brought into view. */
export function CustomTabs({ tabs, value, onChange, overlapPx = 0 }: CustomTabsProps) {
  const styles = useStyles()
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  const places = useRef(new Map<string, number>())
  const selected = tabs.findIndex(({ key }) => key === value)

  useEffect(() => {
    const place = value === undefined ? undefined : places.current.get(value)
    if (place !== undefined) scroller.current?.scrollTo({ x: place - 4 * margin, animated: true })
  }, [value])

  return (
    <View style={styles.row}>
      <ScrollView
        ref={scroller}
        role="tablist"
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.content}
      >
        {tabs.map(({ key, label }, index) => (
          <View
            key={key}
            onLayout={({ nativeEvent }) => places.current.set(key, nativeEvent.layout.x)}
            style={{ marginLeft: index === 0 ? 0 : -overlapPx, zIndex: getTabZIndex(index, selected, tabs.length) }}
          >
            <Touchable
              role="tab"
              aria-selected={index === selected}
              activeOpacity={1}
              onPress={() => onChange(key)}
              style={[styles.tab, index === selected && styles.selected]}
            >
              <Text.Interactive color={index === selected ? 'interactive' : 'neutral'}>{label}</Text.Interactive>
            </Touchable>
          </View>
        ))}
      </ScrollView>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: theme.Spacing16 },
  // Cuts off nothing of the tabs' touch areas.
  scroller: { marginVertical: -2 },
  content: { paddingVertical: 2, paddingHorizontal: margin },
  tab: {
    paddingVertical: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    borderWidth: 2,
    borderRadius: theme.border.radius.round[12],
    borderColor: theme.color.background.interactive.weaker,
    backgroundColor: theme.color.background.neutral.weakest,
    outlineOffset: -4,
  },
  selected: { borderColor: theme.color.background.interactive.default },
}))
