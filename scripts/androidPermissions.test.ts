import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';

/** Each with what uses it. */
const USED = {
  'android.permission.INTERNET': 'everything',
  'android.permission.ACCESS_NETWORK_STATE': 'sending what waits when the connection is back',
  'android.permission.VIBRATE': 'haptics',
  'android.permission.CAMERA': 'progress pictures',
  'android.permission.READ_MEDIA_IMAGES': 'the album of her pictures',
  'android.permission.READ_MEDIA_VISUAL_USER_SELECTED': 'the album of her pictures',
  'android.permission.READ_EXTERNAL_STORAGE': 'the album of her pictures, on older phones',
  'android.permission.WRITE_EXTERNAL_STORAGE': 'the album of her pictures, on older phones',
  'android.permission.MODIFY_AUDIO_SETTINGS': 'workout sounds beside her own music',
  'android.permission.POST_NOTIFICATIONS': 'reminders',
  'android.permission.RECEIVE_BOOT_COMPLETED': 'reminders after the phone was off',
  'android.permission.SCHEDULE_EXACT_ALARM': 'reminders on the minute',
  'android.permission.health.READ_STEPS': 'the coaching dashboard',
  'android.permission.health.READ_NUTRITION': 'the coaching dashboard',
};

interface Manifest {
  'uses-permission': { $: { 'android:name': string; 'tools:node'?: string } }[];
  application: { $: Record<string, string> }[];
}

function readAppManifest(): Manifest {
  const expo = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'];
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', APP_ENVIRONMENT: 'release' };
  const text = execFileSync(process.execPath, expo, { env, encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] });
  return JSON.parse(text)._internal.modResults.android.manifest.manifest;
}

/** Packages bring manifests of their own, which the build merges into the app's. */
function readPackagePermissions(): string[] {
  const folders = readdirSync('node_modules').flatMap((name) =>
    name.startsWith('@') ? readdirSync(`node_modules/${name}`).map((inner) => `${name}/${inner}`) : [name],
  );
  return folders
    .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter((file) => existsSync(file))
    .flatMap((file) => [...readFileSync(file, 'utf8').matchAll(/<uses-permission[^>]*?android:name="([^"]+)"/g)])
    .map(([, name]) => name);
}

test('the phone is asked for nothing that the app does not use, and its backup leaves her data out', () => {
  const manifest = readAppManifest();
  const own = manifest['uses-permission'].map(({ $ }) => $);
  const removed = own.filter((entry) => entry['tools:node'] === 'remove').map((entry) => entry['android:name']);
  const asked = new Set([...own.map((entry) => entry['android:name']), ...readPackagePermissions()]);
  expect([...asked].filter((name) => !removed.includes(name)).sort()).toEqual(Object.keys(USED).sort());
  expect(manifest.application[0].$['android:allowBackup']).toBe('false');
}, 60_000);
