const [app] = require('../../jest.config').projects;

module.exports = {
  ...app,
  rootDir: '../..',
  testMatch: ['<rootDir>/scripts/endurance/rounds.ts'],
};
