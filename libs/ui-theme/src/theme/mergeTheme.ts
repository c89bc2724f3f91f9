/*
 * Lays partial themes over full ones, branch by branch, and remembers each result by its two
 * inputs. Since `stylesByTheme` looks styles up by the theme's identity, a caller should keep its
 * override object stable: a new literal on each render means a new merge and new styles.
 */
import type { KuvoTheme } from './kuvoTheme'

export type ThemeOverrides = { [Key in keyof KuvoTheme]?: DeepPartial<KuvoTheme[Key]> }
type DeepPartial<T> = T extends object ? { [Key in keyof T]?: DeepPartial<T[Key]> } : T

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null

function merge(outer: Record<string, unknown>, inner: Record<string, unknown>) {
  // Copying first leaves both inputs unchanged; branches without overrides stay shared with the
  // outer theme.
  const result = { ...outer }
  for (const [key, value] of Object.entries(inner)) {
    const below = outer[key]
    result[key] = isRecord(below) && isRecord(value) ? merge(below, value) : value
  }
  return result
}

/**
 * Weak keys let a result go once its themes are no longer used.
 */
const merged = new WeakMap<object, WeakMap<object, KuvoTheme>>()

/** Lays a theme over another. The same pair always gives the same record, so that its styles are made once. */
export function mergeTheme(outer: KuvoTheme, inner: ThemeOverrides): KuvoTheme {
  const ofOuter = merged.get(outer) ?? new WeakMap<object, KuvoTheme>()
  merged.set(outer, ofOuter)
  const known = ofOuter.get(inner)
  if (known) return known
  const theme = merge(outer, inner) as KuvoTheme
  ofOuter.set(inner, theme)
  return theme
}
