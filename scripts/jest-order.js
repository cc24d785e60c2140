const { default: Sequencer } = require("@jest/test-sequencer");

/** Little to read, minutes to play. Jest begins with the largest files, and would wait for these at the end. */
const LONG_WALKS = /e2e[\\/](tasks|tutorial|wander|phone[\\/]phone)\.test\.ts$/;

module.exports = class extends Sequencer {
  async sort(tests) {
    const sorted = await super.sort(tests);
    const isLong = ({ path }) => LONG_WALKS.test(path);
    return [...sorted.filter(isLong), ...sorted.filter((test) => !isLong(test))];
  }
};
