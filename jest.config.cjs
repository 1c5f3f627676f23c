module.exports = {
  preset: '@react-native/jest-preset',
  // The first test of a file also waits for the platform's modules, which takes long on a busy machine.
  testTimeout: 30_000,
  // A worker that has run dozens of test files needs time to exit.
  workerGracefulExitTimeout: 10_000,
  testMatch: ['**/*.test.{ts,tsx}'],
  moduleNameMapper: { '^@supplier/settings$': '<rootDir>/settings/simulator.json' },
  modulePathIgnorePatterns: ['<rootDir>/build/'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community|-async-storage)?|pbf|@ant-design/icons-svg|axios|mobx|js-md5)([/-]|$))',
  ],
  setupFiles: ['<rootDir>/scripts/jest.setup.ts'],
};
