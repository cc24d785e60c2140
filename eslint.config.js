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
]);
