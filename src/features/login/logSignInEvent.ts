import { logEvent } from '../../utils/analytics';

/** Nobody waits for analytics, nor sees them fail. */
export function logSignInEvent(name: string, properties?: Record<string, string>): void {
  logEvent(name, properties).catch(() => undefined);
}
