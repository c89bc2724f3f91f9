import { palette } from '../base/palette'

const id = 'kuvo-focus-ring'

/** A ring around whatever the keyboard has reached. `:where` lets any component's own style win. */
export function showFocusRing() {
  if (typeof document === 'undefined' || document.getElementById(id)) return
  const style = document.createElement('style')
  style.id = id
  style.textContent = `:where(:focus-visible){outline:2px solid ${palette.brand[700]};outline-offset:2px}`
  document.head.append(style)
}
