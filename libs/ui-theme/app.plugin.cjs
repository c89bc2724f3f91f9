// Packs the typeface into the phone apps as one family, so that text has all weights from the first frame on.
const { default: withFonts } = require('expo-font/app.plugin')

const faces = [
  ['400Regular', 400],
  ['500Medium', 500],
  ['600SemiBold', 600],
  ['700Bold', 700],
].map(([name, weight]) => ({
  path: require.resolve(`@expo-google-fonts/outfit/${name}/Outfit_${name}.ttf`),
  weight,
}))

module.exports = (config) =>
  withFonts(config, {
    android: { fonts: [{ fontFamily: 'Outfit', fontDefinitions: faces }] },
    ios: { fonts: faces.map(({ path }) => path) },
  })
