import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join } from 'node:path';

import { pathInside, serveFile } from './serveFile';

/** Serves the exported browser build; a path without a file is one of the app's own and gets the start page. */
export async function serveApp(request: IncomingMessage, response: ServerResponse, folder: string, path: string) {
  const file = pathInside(folder, path);
  // The export puts a hash of the content into these names.
  const hashed = /^\/(_expo\/static|assets)\//.test(path);
  const cacheControl = hashed ? 'public, max-age=31536000, immutable' : 'no-cache';
  if (file && (await serveFile(request, response, file, { cacheControl }))) return;
  const isPage = !extname(path);
  if (isPage && (await serveFile(request, response, join(folder, 'index.html')))) return;
  response.writeHead(404, { 'Content-Type': 'text/plain' }).end('Not found');
}
