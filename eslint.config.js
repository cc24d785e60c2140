/**
 * Layers the lint rules: Expo's set as the base, Node and Jest globals for scripts, stricter rules
 * for TypeScript, and a ban on React Native's `Pressable` in components outside `src/ui`. Of
 * entries that match the same file, the later one wins.
 */
const { defineConfig } = require("eslint/config");
const expo = require("eslint-config-expo/flat");
const globals = require("globals");

module.exports = defineConfig([
  expo,
  { ignores: ["dist/*", "build/*", "android/*", "assets/*", ".expo/*"] },
  { files: ["scripts/**"], languageOptions: { globals: { ...globals.node, ...globals.jest } } },
  {
    files: ["**/*.ts", "**/*.tsx"],
    rules: {
      "@typescript-eslint/no-explicit-any": "error",
      "import/first": "error",
      eqeqeq: ["error", "always", { null: "ignore" }],
    },
  },
  {
    files: ["src/**/*.tsx"],
    ignores: ["src/ui/**"],
    rules: {
      "no-restricted-imports": [
        "error",
        {
          name: "react-native",
          importNames: ["Pressable"],
          message: "Take a Pressy: it knows which fingers were meant for it.",
        },
      ],
    },
  },
]);
