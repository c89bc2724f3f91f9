/** For what can be pressed as a whole while something in it does the same: keys and screen readers find that one. */
export const byTouchAlone = { accessible: false, focusable: false, tabIndex: -1, role: undefined } as const
