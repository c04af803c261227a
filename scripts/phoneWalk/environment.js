const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const { startBackend } = require('tsx/cjs/api').require('../../backend/server', __filename);

/** Starts a backend beside the walk. */
module.exports = class extends PhoneEnvironment {
  /** As a phone does with a failed promise that nobody waited for. */
  tell = (error) => this.global.console.error(error);

  async setup() {
    await super.setup();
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
