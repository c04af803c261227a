import { onDeviceSignal, sendDeviceSignal } from './deviceSignals';
import type { LinksAdapter } from './links';

const APP_SCHEME = 'veza://';

/** "100%" is an address too, but no encoded one. */
function decode(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}

// A browser can't claim the app's scheme: its link comes after the page's "#", which is taken off the address
// at once, for a link can hold a sign-in token.
const address = decode(window.location.hash.slice(1));
const launched = address.startsWith(APP_SCHEME) ? address : null;
if (launched) window.history.replaceState(window.history.state, '', window.location.pathname);

export const links: LinksAdapter = {
  launchLink: async () => launched,
  onLink: (listener) => onDeviceSignal('link', listener),
  async open(url) {
    if (url.startsWith(APP_SCHEME)) sendDeviceSignal('link', url);
    else if (/^(https?|mailto|tel):/i.test(url)) window.open(url, '_blank', 'noopener');
    else throw new Error(`A browser can't open ${url}`);
  },
};
