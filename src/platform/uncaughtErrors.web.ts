import type { UncaughtErrorHandler, WrapUncaughtErrorHandler } from './uncaughtErrors';

const LONG_ENOUGH_TO_START_AGAIN_MS = 10_000;

/** A phone closes an app that crashed, and the member opens it again; a page that lost its content does both. */
let handler: UncaughtErrorHandler = () => {
  const isBlank = !document.getElementById('root')?.hasChildNodes();
  if (isBlank && performance.now() > LONG_ENOUGH_TO_START_AGAIN_MS) window.location.reload();
};

window.addEventListener('error', (event) => {
  if (event.error) void handler(event.error, true);
});

export const wrapUncaughtErrorHandler: WrapUncaughtErrorHandler = (wrap) => {
  handler = wrap(handler);
};
