/** A page can't open the browser's settings: the person finds the camera beside the address. */
export const openCameraSettings = async () => {}
