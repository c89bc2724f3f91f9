export const logo = require('./assets/logo.png')
export const wallet = require('./assets/wallet.png')
