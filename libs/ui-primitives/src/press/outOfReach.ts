/** For a view that is only there to be seen: no key and no screen reader gets to what it holds. */
export const outOfReach = (isOut = true) => ({ 'aria-hidden': isOut, inert: isOut })
