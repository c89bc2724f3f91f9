/*
 * Gathers the bars and the views about winners in one object, for pages to import by a single
 * name.
 */
import { WinnersCounter } from '../winners/WinnersCounter'
import { WinnersTracker } from '../winners/WinnersTracker'
import { CloseButton, NavBar, NavBarGradient } from './bars'

export const BenefitsComponents = { NavBar, NavBarGradient, CloseButton, WinnersTracker, WinnersCounter }
