/** A browser keeps it to itself. */
export const deviceModel = () => ''
