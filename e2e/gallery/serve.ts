// Shows the gallery from a running bundler: npx tsx e2e/gallery/serve.ts [--port 4170] [--metro http://localhost:8081]
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { parseArgs } from 'node:util';

import { passThrough } from '../../backend/http/passThrough';
import { startBackend } from '../../backend/server';

const bundleOptions = new URLSearchParams({
  platform: 'web',
  dev: 'true',
  hot: 'false',
  lazy: 'true',
  'transform.engine': 'hermes',
  'transform.routerRoot': 'app',
  'transform.reactCompiler': 'true',
  unstable_transformProfile: 'hermes-stable',
});

const page = `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Veza gallery</title>
<style>
  html, body { height: 100%; margin: 0; overflow: hidden }
  #root { display: flex; height: 100%; flex: 1 }
</style>
<div id="root"></div>
<script src="/e2e/gallery/index.bundle?${bundleOptions}" defer></script>`;

export async function serveGallery(port: number, metroUrl: string) {
  // The pieces that ask the backend get one of their own.
  const backend = await startBackend({ port: 0, quiet: true, metroUrl });
  const server = createServer((request, response) => {
    const isPage = new URL(request.url ?? '/', backend.url).pathname === '/';
    if (isPage) response.writeHead(200, { 'Content-Type': 'text/html' }).end(page);
    else passThrough(request, response, backend.url);
  });
  await new Promise<void>((resolve) => server.listen(port, '127.0.0.1', resolve));
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
}

async function runFromCommandLine() {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '4170' },
      metro: { type: 'string', default: 'http://localhost:8081' },
    },
  });
  console.log(`The gallery: ${await serveGallery(Number(values.port), values.metro)}`);
}

if (require.main === module) void runFromCommandLine();
