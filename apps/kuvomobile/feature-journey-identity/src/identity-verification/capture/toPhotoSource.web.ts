/** In a browser the path is the photo itself. */
export const toPhotoSource = (path: string) => path
