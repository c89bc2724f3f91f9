import type { chosenState as ofPhones } from './chosen'

/** In a browser tabs and options are selected, but a button is pressed, and a radio button is checked. */
export const chosenState: typeof ofPhones = ({
  accessibilityRole = 'button',
  role = accessibilityRole,
  'aria-selected': isChosen,
}) => {
  const state = ({ button: 'aria-pressed', radio: 'aria-checked' } as Record<string, string>)[role]
  return state && isChosen !== undefined ? { 'aria-selected': undefined, [state]: isChosen } : {}
}
