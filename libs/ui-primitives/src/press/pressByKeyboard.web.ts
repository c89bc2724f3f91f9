import type { KeyboardEvent } from 'react'

export const pressByEnter = {
  tabIndex: 0,
  onKeyDown({ key, target, currentTarget }: KeyboardEvent<HTMLElement>) {
    // A text whose role is “button” becomes the browser's own button, which answers by itself.
    if (key === 'Enter' && target === currentTarget && currentTarget.tagName !== 'BUTTON') currentTarget.click()
  },
}

export const pressBySpace = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== ' ' || event.target !== event.currentTarget) return
    event.preventDefault()
    event.currentTarget.click()
  },
}

export const scrollByKeyboard = { tabIndex: 0 }

export const leaveByEscape = (leave: () => void) => ({
  onKeyDown: ({ key }: KeyboardEvent) => {
    if (key === 'Escape') leave()
  },
})
