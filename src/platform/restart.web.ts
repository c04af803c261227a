import type { RestartApp } from './restart';

export const restartApp: RestartApp = async () => window.location.reload();
