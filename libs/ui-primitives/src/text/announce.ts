/** What is said this way is a live region too: Android and browsers read it by themselves. */
export const announce = (_text: string) => undefined
