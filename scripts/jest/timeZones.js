const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');

const home = process.env.TZ;

/** Gives a test `standIn(timeZone)`: only out here can the zone of the process be changed. */
module.exports = class extends PhoneEnvironment {
  async setup() {
    await super.setup();
    this.global.standIn = (timeZone) => {
      process.env.TZ = timeZone;
    };
  }

  async teardown() {
    if (home === undefined) delete process.env.TZ;
    else process.env.TZ = home;
    await super.teardown();
  }
};
