import type { AppActivity, AppStateAdapter } from './appState';
import { onDeviceSignal, sendDeviceSignal } from './deviceSignals';

let current: AppActivity = document.visibilityState === 'hidden' ? 'background' : 'active';

document.addEventListener('visibilitychange', () => {
  sendDeviceSignal('appState', document.visibilityState === 'hidden' ? 'background' : 'active');
});
onDeviceSignal('appState', (state) => {
  current = state;
});

export const appState: AppStateAdapter = {
  current: () => current,
  onChange(listener) {
    let last = current;
    return onDeviceSignal('appState', (state) => {
      if (state !== last) listener(state);
      last = state;
    });
  },
};
