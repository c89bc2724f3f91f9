import { makeStyles } from '@kuvo/ui-theme'

export type FieldStatus = 'active' | 'success' | 'warning' | 'error' | 'disabled' | 'readOnly'

/** The colours of a field's frame. */
export const useFieldLooks = makeStyles(({ color: { background, stroke } }) => {
  const active = { backgroundColor: background.neutral.default, borderColor: stroke.neutral.default }
  const inactive = { ...active, backgroundColor: background.neutral.strong }
  return {
    active,
    focused: { ...active, borderColor: stroke.interactive.default },
    success: { backgroundColor: background.success.weaker, borderColor: stroke.success.default },
    warning: { backgroundColor: background.warning.weaker, borderColor: stroke.warning.default },
    error: { backgroundColor: background.danger.weaker, borderColor: stroke.danger.default },
    disabled: inactive,
    readOnly: inactive,
  } satisfies Record<FieldStatus | 'focused', object>
})

/** The soft ring around a frame while a person is in it. */
export const useFieldRings = makeStyles(({ color: { stroke } }) => {
  const ring = (color: string) => ({ boxShadow: `0px 0px 0px 4px ${color}` })
  const calm = ring(stroke.interactive.weakest)
  return {
    active: calm,
    success: ring(stroke.success.weakest),
    warning: ring(stroke.warning.weakest),
    error: ring(stroke.danger.weakest),
    // A browser's keyboard stops there too, to read it out.
    disabled: calm,
    readOnly: calm,
  } satisfies Record<FieldStatus, object>
})
