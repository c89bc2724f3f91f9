import { spacing } from '@kuvo/ui-theme'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TabsContext, TabsOrientation, TabsVariant } from './context'
import { TabsBadge } from './TabsBadge'
import { TabsContent } from './TabsContent'
import { TabsList } from './TabsList'
import { TabsTrigger } from './TabsTrigger'

export interface TabsProps {
  variant?: TabsVariant
  orientation?: TabsOrientation
  /** Present, even as null: the owner holds the selection. */
  value?: string | null
  defaultValue?: string
  onValueChange?: (value: string) => void
  children?: ReactNode
  testID?: string
}

function TabsRoot({
  variant = TabsVariant.PILL,
  orientation = TabsOrientation.HORIZONTAL,
  value,
  defaultValue,
  onValueChange,
  children,
  testID,
}: TabsProps) {
  const [held, setHeld] = useState<string | null>(defaultValue ?? null)
  const [direction, setDirection] = useState<1 | -1>(1)
  const [tabValues, setTabValues] = useState<readonly string[]>([])
  const isControlled = value !== undefined
  const current = isControlled ? value : held

  const registerTab = (tab: string) => setTabValues((known) => (known.includes(tab) ? known : [...known, tab]))

  function onTabPress(tab: string) {
    if (tab === current) return
    if (current !== null) setDirection(tabValues.indexOf(tab) > tabValues.indexOf(current) ? 1 : -1)
    if (!isControlled) setHeld(tab)
    onValueChange?.(tab)
  }

  return (
    <TabsContext value={{ variant, orientation, value: current, direction, tabValues, onTabPress, registerTab }}>
      <View testID={testID} style={styles.root}>
        {children}
      </View>
    </TabsContext>
  )
}

const styles = StyleSheet.create({ root: { gap: spacing[4] } })

export const Tabs = Object.assign(TabsRoot, {
  List: TabsList,
  Trigger: TabsTrigger,
  Content: TabsContent,
  Badge: TabsBadge,
})
