// Two kinds of test: plain logic runs in Node alone; whatever draws (*.test.tsx) gets React Native's environment.
const expo = require('jest-expo/jest-preset')

const shared = {
  roots: ['<rootDir>/apps', '<rootDir>/libs'],
  testPathIgnorePatterns: ['/node_modules/', '/dist/'],
  setupFilesAfterEnv: ['<rootDir>/jest.quiet.cjs'],
}

// Packages that Jest must compile, since they come without CommonJS.
const esModules =
  '.*[-./]esm[./]|@noble/|@shopify/flash-list|expo/virtual/|uuid/|htmlparser2/|entities/|dom(handler|utils|elementtype|-serializer)/'

module.exports = {
  maxWorkers: 4,
  // A busy machine draws a journey's first screen slowly.
  testTimeout: 60_000,
  workerGracefulExitTimeout: 10_000,
  projects: [
    {
      ...shared,
      displayName: 'logic',
      testEnvironment: 'node',
      testMatch: ['**/*.test.ts'],
      // Lazy imports: a library's door may name a file that needs React Native, as long as the test doesn't use it.
      transform: {
        '\\.[jt]sx?$': [
          'babel-jest',
          { configFile: './babel.config.cjs', presets: [['babel-preset-expo', { lazyImports: true }]] },
        ],
      },
      transformIgnorePatterns: [`/node_modules/(?!${esModules})`],
    },
    {
      ...shared,
      displayName: 'screens',
      preset: 'jest-expo',
      testMatch: ['**/*.test.tsx'],
      resolver: 'react-native-reanimated/jest/resolver',
      setupFiles: ['react-native-gesture-handler/jestSetup'],
      setupFilesAfterEnv: [...shared.setupFilesAfterEnv, '<rootDir>/jest.setup.cjs'],
      transformIgnorePatterns: expo.transformIgnorePatterns.map((pattern) =>
        pattern.replace('(.pnpm|', `(.pnpm|${esModules}|`),
      ),
    },
  ],
}
