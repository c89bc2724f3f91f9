import { Children, cloneElement, isValidElement, type ReactNode } from 'react'

/** Tells each child its place among the others, counted from 0. */
export const buildChildrenWithIndex = ({ children }: { children: ReactNode }) =>
  Children.map(children, (child, index) =>
    isValidElement<{ index?: number }>(child) ? cloneElement(child, { index }) : child,
  )
