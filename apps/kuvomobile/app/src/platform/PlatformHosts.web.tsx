import type { ReactNode } from 'react'

/** In a browser gestures need no host, and the keyboard is the browser's own affair. */
export const PlatformHosts = ({ children }: { children: ReactNode }) => children
