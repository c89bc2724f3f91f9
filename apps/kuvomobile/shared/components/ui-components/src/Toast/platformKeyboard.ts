export const platformKeyboard = {
  show: 'keyboardDidShow',
  hide: 'keyboardDidHide',
  /** Android reports the height without the system's bar below. */
  heightInSafeArea: (height: number, _bottomInset: number) => height,
} as const
