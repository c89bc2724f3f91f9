export const platformKeyboard = {
  // Before the keyboard moves, so that the page can move with it.
  show: 'keyboardWillShow',
  hide: 'keyboardWillHide',
  heightInSafeArea: (height: number, bottomInset: number) => Math.max(0, height - bottomInset),
} as const
