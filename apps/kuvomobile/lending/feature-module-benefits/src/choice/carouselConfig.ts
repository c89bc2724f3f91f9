export const CAROUSEL_CONFIG = {
  /** Cards that are kept drawn. */
  WINDOW_SIZE: 3,
  HEIGHT: 320,
  WIDTH: 260,
  SCROLL_DURATION: 300,
} as const
