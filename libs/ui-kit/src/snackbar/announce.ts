/** The snackbar is a live region: Android and browsers read it by themselves. */
export const announce = (_text: string) => undefined
