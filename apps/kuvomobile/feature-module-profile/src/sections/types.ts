import type { PROFILE_LIST_TYPE } from '../PROFILE_LIST_TYPE'

/** A row of the profile. */
export interface ProfileItem {
  onPress: () => void
  title: string
  description?: string
  /** By which analytics knows it. */
  name: string
  /** The kind of section that it belongs to. */
  list?: PROFILE_LIST_TYPE
  testID?: string
  /** It waits for an answer. */
  loading?: boolean
  /** It says something and leads nowhere. */
  isNote?: boolean
}

export interface ProfileSection {
  /** Its heading; a section without one shows its rows alone. */
  name?: string
  type?: PROFILE_LIST_TYPE
  list: ProfileItem[]
}
