import { createContext } from 'react'

/** Whether something stands on a season's band. */
export const SeasonBandContext = createContext(false)
