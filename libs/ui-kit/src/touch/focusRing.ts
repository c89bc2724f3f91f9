import { colors } from '@kuvo/ui-theme'

/** Colours the ring that the browser draws around the control with keyboard focus; phones draw none. */
export const focusRing = { outlineColor: colors.kuvo[700], outlineOffset: 2 } as const
