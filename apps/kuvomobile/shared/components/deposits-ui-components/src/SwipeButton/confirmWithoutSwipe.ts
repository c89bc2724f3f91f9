/** A screen reader's double tap confirms. A finger's tap doesn't. */
export const confirmWithoutSwipe = (confirm: () => void) => ({
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: confirm,
})
