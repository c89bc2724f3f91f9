import type { chosenState as ofPhones } from './chosen'

/** In a browser tabs and options are selected, but a button is pressed: there "selected" would be left out. */
export const chosenState: typeof ofPhones = ({
  accessibilityRole = 'button',
  role = accessibilityRole,
  'aria-selected': isChosen,
}) => (role === 'button' && isChosen !== undefined ? { 'aria-selected': undefined, 'aria-pressed': isChosen } : {})
