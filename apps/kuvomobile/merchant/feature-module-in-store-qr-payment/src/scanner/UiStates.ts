import { Optimal } from './Optimal'

export const UiStates = { Optimal }
