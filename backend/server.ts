import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Duplex } from 'node:stream';
import { parseArgs } from 'node:util';

import { passThrough, passThroughSocket } from './http/passThrough';
import { serveApp } from './http/serveApp';

export type BackendOptions = {
  /** 0 takes any free port. */
  port: number;
  /** Left out: everything is forgotten when the backend stops. */
  dataFile?: string;
  /** The exported browser build, served on the same address. */
  appFolder?: string;
  /** Or the bundler's development server, to which everything else is handed on. */
  metroUrl?: string;
  /** No line in the console for each request. */
  quiet?: boolean;
};

export type RunningBackend = { url: string; port: number; stop(): Promise<void> };

const HOST = '127.0.0.1';

export async function startBackend(options: BackendOptions): Promise<RunningBackend> {
  const { appFolder, metroUrl } = options;
  const sockets = new Set<Duplex>();

  async function answer(request: IncomingMessage, response: ServerResponse) {
    const path = decodeURIComponent(new URL(request.url ?? '/', 'http://backend').pathname);
    if (metroUrl) return passThrough(request, response, metroUrl);
    if (appFolder) return serveApp(request, response, appFolder, path);
    response.writeHead(404, { 'Content-Type': 'text/plain' }).end('Not found');
  }

  const server = createServer((request, response) => {
    answer(request, response).catch((error: unknown) => {
      console.error('[backend]', error);
      if (response.headersSent) return response.destroy();
      response.writeHead(500, { 'Content-Type': 'text/plain' }).end('The local backend failed.');
    });
  });
  server.on('upgrade', (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
    if (metroUrl) passThroughSocket(request, socket, head, metroUrl);
    else socket.destroy();
  });

  await new Promise<void>((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      if (error.code === 'EADDRINUSE') error.message = `Port ${options.port} is taken by another program.`;
      reject(error);
    });
    server.listen(options.port, HOST, resolve);
  });
  const { port } = server.address() as AddressInfo;

  return {
    port,
    url: `http://${HOST}:${port}`,
    stop: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
        for (const socket of sockets) socket.destroy();
      }),
  };
}

async function runFromCommandLine() {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '3000' },
      data: { type: 'string' },
      app: { type: 'string' },
      metro: { type: 'string' },
      quiet: { type: 'boolean' },
    },
  });
  const backend = await startBackend({
    port: Number(values.port),
    dataFile: values.data,
    appFolder: values.app,
    metroUrl: values.metro,
    quiet: values.quiet,
  });
  console.log(`Local backend: ${backend.url}`);
  const stop = () => void backend.stop().then(() => process.exit(0));
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
}

if (require.main === module) {
  runFromCommandLine().catch((error: Error) => {
    console.error(error.message);
    process.exit(1);
  });
}
