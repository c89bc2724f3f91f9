/*
 * Wraps the section kinds in one constants object.
 */
import { PROFILE_LIST_TYPE } from './PROFILE_LIST_TYPE'

export const ProfileConstants = { PROFILE_LIST_TYPE }
