/** A browser doesn't tell; its screen readers are served by the buttons above the slides. */
export const useIsScreenReaderOn = () => false
