const xs = require('../assets/images/placeholders/image-placeholder-16x16.png')
const sm = require('../assets/images/placeholders/image-placeholder-24x24.png')
const md = require('../assets/images/placeholders/image-placeholder-32x32.png')
const lg = require('../assets/images/placeholders/image-placeholder-64x64.png')
const xl = require('../assets/images/placeholders/image-placeholder-128x128.png')
const xxl = require('../assets/images/placeholders/image-placeholder-256x256.png')

const placeholders = { xs, sm, md, lg, xl, xxl, 16: xs, 24: sm, 32: md, 64: lg, 128: xl, 256: xxl } as const

export type PlaceholderSize = keyof typeof placeholders

export const Images = {
  PLACEHOLDER_SIZE_IMAGES: Object.freeze(placeholders) as Readonly<Record<PlaceholderSize, number>>,
  AvatarTest: require('../assets/images/avatar-test.png') as number,
}
