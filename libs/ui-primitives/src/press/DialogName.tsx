import type { ReactNode } from 'react'

/** On phones the reader steps right to a dialog's first words. */
export const DialogName = (_: { content: ReactNode }) => null
