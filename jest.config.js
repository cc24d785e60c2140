/** Pure code runs in plain Node, many times faster than under the phone preset. */
const plainFolders = ["src/rules", "src/client", "devserver", "art"];

const plain = {
  testEnvironment: "node",
  // the browser twins need no phone
  moduleFileExtensions: ["web.ts", "web.tsx", "ts", "tsx", "js", "mjs", "json"],
  moduleNameMapper: { "^@/(.*)$": "<rootDir>/src/$1" },
  transform: {
    "\\.[jt]sx?$": ["babel-jest", { caller: { name: "metro", platform: "web" } }],
    "\\.(wav|ogg)$": "jest-expo/src/preset/assetFileTransformer.js",
  },
  // the build settings are read through this module
  transformIgnorePatterns: ["/node_modules/(?!expo/virtual/)"],
};

module.exports = {
  // the first test of a file also waits for its modules, which a fresh clone has yet to translate
  testTimeout: 60_000,
  testSequencer: "<rootDir>/scripts/jest-order.js",
  projects: [
    {
      ...plain,
      displayName: "node",
      testMatch: plainFolders.map((folder) => `<rootDir>/${folder}/**/*.test.ts`),
    },
    {
      displayName: "phone",
      preset: "jest-expo/android",
      resolver: "react-native-worklets/jest/resolver.js",
      setupFilesAfterEnv: ["<rootDir>/scripts/jest-phone.js"],
      testMatch: ["<rootDir>/src/**/*.test.ts?(x)"],
      testPathIgnorePatterns: ["/node_modules/", "<rootDir>/src/rules/", "<rootDir>/src/client/"],
      moduleNameMapper: { "^@/(.*)$": "<rootDir>/src/$1" },
      transform: { "\\.ogg$": "jest-expo/src/preset/assetFileTransformer.js" },
    },
    {
      // the built app in Chromium; `npm run build:web` first
      ...plain,
      displayName: "browser",
      testMatch: ["<rootDir>/e2e/**/*.test.ts"],
      globalSetup: "<rootDir>/scripts/chromium.mjs",
      setupFilesAfterEnv: ["<rootDir>/e2e/setup.ts"],
    },
  ],
};
