const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const { require: load } = require('tsx/cjs/api');
const { startBackend } = load('../../backend/server', __filename);
const { clockShift, moveClock } = load('../testClock', __filename);

// The backend's, which runs out here.
moveClock(clockShift);

/** Starts a backend beside the walk. */
module.exports = class extends PhoneEnvironment {
  /** As a phone does with a failed promise that nobody waited for. */
  tell = (error) => this.global.console.error(error);

  async setup() {
    await super.setup();
    moveClock(clockShift, this.global);
    process.on('unhandledRejection', this.tell);
    // What the app still waits for when the walk is over doesn't hold Jest.
    for (const timer of ['setTimeout', 'setInterval']) {
      const start = this.global[timer];
      this.global[timer] = (...work) => start(...work).unref();
    }
    this.backend = await startBackend({ port: 0, quiet: true });
    this.global.process.env.VEZA_BACKEND = this.backend.url;
  }

  async teardown() {
    process.off('unhandledRejection', this.tell);
    await this.backend.stop();
    await super.teardown();
  }
};
