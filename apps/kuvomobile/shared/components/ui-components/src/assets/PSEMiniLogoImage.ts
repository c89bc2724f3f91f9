/** Its name keeps the place of the official mark: put that into the same file. */
export const PSEMiniLogoImage: number = require('./pse-mini-logo.png')
