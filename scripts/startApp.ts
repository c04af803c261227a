import { spawn } from 'node:child_process';
import { createServer } from 'node:net';

import { accounts, developmentPassword } from '../backend/content/accounts';
import { startBackend } from '../backend/server';

const APP_PORT = Number(process.env.PORT ?? 3000);
const METRO_PORT = Number(process.env.METRO_PORT ?? 8081);

function isFree(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });
}

async function requireFreePort(port: number, setting: string) {
  if (await isFree(port)) return;
  console.error(
    `Port ${port} is taken. Stop the program that uses it, or choose another: ${setting}=${port + 10} npm start`,
  );
  process.exit(1);
}

async function waitForMetro(url: string) {
  for (;;) {
    try {
      if ((await fetch(`${url}/status`)).ok) return;
    } catch {
      // Not listening yet.
    }
    await new Promise((resolve) => setTimeout(resolve, 250));
  }
}

async function start() {
  await requireFreePort(APP_PORT, 'PORT');
  await requireFreePort(METRO_PORT, 'METRO_PORT');

  const metroUrl = `http://localhost:${METRO_PORT}`;
  const metro = spawn(
    process.execPath,
    ['node_modules/expo/bin/cli', 'start', '--port', String(METRO_PORT)],
    {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: {
        ...process.env,
        BROWSER: 'none',
        EXPO_NO_TELEMETRY: '1',
        EXPO_OFFLINE: '1',
        EXPO_PUBLIC_DEVICE_DRIVER: '1',
      },
    },
  );
  const backend = await startBackend({
    port: APP_PORT,
    dataFile: '.veza/backend.json',
    metroUrl,
  });

  let stopping = false;
  async function stop(code: number) {
    if (stopping) return;
    stopping = true;
    metro.kill('SIGTERM');
    await backend.stop();
    process.exit(code);
  }
  process.on('SIGINT', () => stop(0));
  process.on('SIGTERM', () => stop(0));
  metro.on('exit', () => {
    if (!stopping) console.error('The bundler has stopped; the lines above say why.');
    stop(1);
  });

  await waitForMetro(metroUrl);
  console.log(`\nVeza runs at ${backend.url} (best in a phone-sized window, 390 × 844)\n`);
  console.log('Accounts to sign in with:');
  for (const account of accounts) {
    console.log(`  ${account.email.padEnd(34)} ${account.methods.includes('EMAIL') ? developmentPassword : '–'}`);
  }
  console.log('\nStop with Ctrl-C.');
}

start().catch((error) => {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
});
