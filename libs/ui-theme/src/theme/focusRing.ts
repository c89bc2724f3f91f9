/** Only browsers have a keyboard focus to show. */
export function showFocusRing() {}
