/*
 * Gives each placeholder screen a component without props of its own.
 */
import { ComingPage } from './ComingPage'

export const Favorites = () => <ComingPage name="favorites" />
export const MerchantProfile = () => <ComingPage name="merchant" />
