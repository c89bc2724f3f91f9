import { createContext, use } from 'react'

export enum TabsVariant {
  PILL = 'pill',
  LINE = 'line',
}

export enum TabsOrientation {
  HORIZONTAL = 'horizontal',
  VERTICAL = 'vertical',
}

export enum TabsBadgeVariant {
  DEFAULT = 'default',
  BRAND = 'brand',
  DESTRUCTIVE = 'destructive',
}

interface TabsContextValue {
  variant: TabsVariant
  orientation: TabsOrientation
  value: string | null
  /** Where the last change moved to: 1 towards later tabs, -1 towards earlier ones. */
  direction: 1 | -1
  /** In the order in which the tabs first appeared. */
  tabValues: readonly string[]
  onTabPress: (value: string) => void
  registerTab: (value: string) => void
}

export const TabsContext = createContext<TabsContextValue>({
  variant: TabsVariant.PILL,
  orientation: TabsOrientation.HORIZONTAL,
  value: null,
  direction: 1,
  tabValues: [],
  onTabPress: () => undefined,
  registerTab: () => undefined,
})

export interface TabFrame {
  x: number
  y: number
  width: number
  height: number
}

interface TabsListContextValue {
  /** Tells the list where a tab lies, so that its marker can slide there. */
  reportFrame: (value: string, frame: TabFrame) => void
}

export const TabsListContext = createContext<TabsListContextValue | null>(null)

export const useTabsContext = () => use(TabsContext)
export const useTabsListContext = () => use(TabsListContext)
