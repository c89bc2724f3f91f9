module.exports = (api) => {
  // Our own code in production builds; while somebody develops, a door may change at any moment.
  const isForProduction = api.caller((caller) => Boolean(caller && !caller.isDev && !caller.isNodeModule))
  return { presets: ['babel-preset-expo'], plugins: isForProduction ? ['./throughDoors.cjs'] : [] }
}
