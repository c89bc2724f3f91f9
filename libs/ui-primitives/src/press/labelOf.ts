import { isValidElement, type ReactNode } from 'react'
import { getI18n } from 'react-i18next'
import { textOf } from '../text/textOf'

/** Icons that say the same on every screen; a button with any other brings its own label. */
const named = new Set(['left', 'close', 'right', 'chevron-right', 'question', 'download', 'share-network'])

/** What a screen reader calls a button that holds this content. (A hook would subscribe every button to the language.) */
export function labelOf(content: ReactNode) {
  const icon = isValidElement<{ name?: string }>(content) ? content.props.name : undefined
  return icon && named.has(icon) ? getI18n()?.t(icon, { ns: 'ui-primitives' }) : textOf(content)
}
