import { spawnSync } from 'node:child_process';

import { installPackages, projectFolder } from './install.mjs';

installPackages();

if (!process.env.ANDROID_HOME && !process.env.ANDROID_SDK_ROOT) {
  console.error(
    'Running on a phone needs the Android SDK: install Android Studio and set ANDROID_HOME. ' +
      'Without it, `npm start` runs the app in a browser.',
  );
  process.exit(1);
}
const result = spawnSync(process.execPath, ['node_modules/expo/bin/cli', 'run:android'], {
  cwd: projectFolder,
  stdio: 'inherit',
});
process.exit(result.status ?? 1);
