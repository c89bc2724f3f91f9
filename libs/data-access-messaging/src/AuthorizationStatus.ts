export enum AuthorizationStatus {
  /** Not decided yet, or it can't be told. */
  NOT_DETERMINED = -1,
  DENIED = 0,
  AUTHORIZED = 1,
  /** Allowed quietly, without asking first. */
  PROVISIONAL = 2,
}
