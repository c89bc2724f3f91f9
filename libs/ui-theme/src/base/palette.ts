// Every colour of the app is a step of these ramps. Text steps (400 and up) were chosen for WCAG AA on steps 50 and 100.
const blue = {
  50: '#F1F6FE',
  100: '#E7F0FE',
  200: '#C6DBFB',
  300: '#9CC0F7',
  400: '#6A9DF0',
  500: '#4583E8',
  600: '#2D73DF',
  700: '#1C67D8',
  800: '#1551B0',
  900: '#123E86',
  950: '#0D2A59',
}

/**
 * Stands under `accent`: steps 300 and 500 make the `sun` gradient, 100 and 200 the `veil`, so a
 * change here shows there too.
 */
const sun = {
  50: '#FFF8EF',
  100: '#FFECD7',
  200: '#FFDAB2',
  300: '#FFC487',
  400: '#FFA85A',
  500: '#F98636',
  600: '#D9641B',
  700: '#A64510',
  800: '#833610',
  900: '#5E2910',
  950: '#391808',
}

/**
 * `Ramp` takes its shape from this one, and step 900 is the ink of the shadows, `action` apart.
 */
const neutral = {
  50: '#FFFEFC',
  100: '#F4F0EA',
  200: '#EAE5DD',
  300: '#C6C0B8',
  400: '#6C6A72',
  500: '#5D5C67',
  600: '#4E505D',
  700: '#393E50',
  800: '#262D42',
  900: '#141B30',
  950: '#0A1022',
}

const green = {
  50: '#F1FAF4',
  100: '#DEF3E6',
  200: '#BDE6CD',
  300: '#8DD3A9',
  400: '#54B97F',
  500: '#2C9C5F',
  600: '#1B7F4B',
  700: '#15683E',
  800: '#125233',
  900: '#0E3E28',
  950: '#072416',
}

const red = {
  50: '#FFF5F3',
  100: '#FFE6E2',
  200: '#FFCDC6',
  300: '#FFA599',
  400: '#F87667',
  500: '#E04B3D',
  600: '#C63628',
  700: '#A82A1F',
  800: '#87251C',
  900: '#621E18',
  950: '#3C100C',
}

const amber = {
  50: '#FFFBEE',
  100: '#FFF2CF',
  200: '#FFE49C',
  300: '#FFD262',
  400: '#F8BB30',
  500: '#DB990E',
  600: '#AF7406',
  700: '#825405',
  800: '#684308',
  900: '#4B3209',
  950: '#2D1E05',
}

const aqua = {
  50: '#F0F8FB',
  100: '#DBEFF6',
  200: '#B7DFEC',
  300: '#85C7DD',
  400: '#4BA8C6',
  500: '#2289AA',
  600: '#146E8B',
  700: '#105A73',
  800: '#10485B',
  900: '#0E3644',
  950: '#08212B',
}

const purple = {
  50: '#F8F5FE',
  100: '#EFE8FC',
  200: '#DFD2F9',
  300: '#C5AFF2',
  400: '#A483E6',
  500: '#865CD6',
  600: '#6F43BF',
  700: '#59359B',
  800: '#472C7A',
  900: '#35225A',
  950: '#1F1338',
}

/**
 * Names all eleven steps, so `satisfies` rejects a ramp that lacks one.
 */
export type Ramp = typeof neutral

/** The brand is one line: whichever ramp stands under `brand` colours buttons, links and focus in all families. */
export const palette = { neutral, brand: blue, accent: sun, green, red, amber, aqua, purple } satisfies Record<
  string,
  Ramp
>

/**
 * The `dawn` and `wall` gradients both end in `canvas` and follow when it changes.
 */
export const surface = { white: '#FFFFFF', canvas: '#FCF9F5', wall: '#FBEEDF' }

/** `withAlpha('#1C67D8', 0.24)` → `rgba(28,103,216,0.24)` */
export function withAlpha(hex: string, alpha: number) {
  // Needs six digits after the `#`: the short `#FFF` would be read as 4095 and come out as 0, 15,
  // 255 instead of white.
  const value = Number.parseInt(hex.slice(1), 16)
  // Each pair of digits is one byte: `1C`, `67` and `D8` give 28, 103 and 216. Red needs no mask,
  // as six digits leave nothing above it.
  return `rgba(${value >> 16},${(value >> 8) & 255},${value & 255},${alpha})`
}
