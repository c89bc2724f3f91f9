/** A page can't open the browser's settings: the person finds the position beside the address. */
export const openAppSettings = () => {}
