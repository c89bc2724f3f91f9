import { createContext } from 'react'

/** True inside what is pressed as a whole: there the words say what it does, and an icon's name would only disturb. */
export const SilentIcons = createContext(false)
