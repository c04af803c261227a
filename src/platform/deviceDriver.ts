import { type DeviceSignals, sendDeviceSignal } from './deviceSignals';

/** Does to the browser build what a hand does to a phone. Scenarios reach it as `window.device`. */
export interface DeviceDriver {
  openLink(url: string): void;
  pressBack(): void;
  shake(): void;
  turn(orientation: DeviceSignals['orientation']): void;
  /** Puts the app in the background. */
  leave(): void;
  /** Brings the app back to the foreground. */
  comeBack(): void;
}

declare global {
  interface Window {
    device?: DeviceDriver;
  }
}

export function installDeviceDriver() {
  window.device = {
    openLink: (url) => sendDeviceSignal('link', url),
    pressBack: () => sendDeviceSignal('back', undefined),
    shake: () => sendDeviceSignal('shake', undefined),
    turn: (orientation) => sendDeviceSignal('orientation', orientation),
    leave: () => sendDeviceSignal('appState', 'background'),
    comeBack: () => sendDeviceSignal('appState', 'active'),
  };
}
