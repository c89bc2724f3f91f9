const focusable = 'a[href], button, input, select, textarea, [tabindex]'

/** For a press of the Tab key: from the last place in the element it leads to the first, and back. */
export function keepFocusInside(element: HTMLElement, event: KeyboardEvent) {
  const places = [...element.querySelectorAll<HTMLElement>(focusable)].filter(
    (place) => place.tabIndex >= 0 && !place.matches(':disabled') && place.checkVisibility(),
  )
  const [edge, other] = event.shiftKey ? [places.at(0), places.at(-1)] : [places.at(-1), places.at(0)]
  const now = document.activeElement
  if (now !== edge && now !== element && element.contains(now)) return
  event.preventDefault()
  ;(other ?? element).focus()
}
