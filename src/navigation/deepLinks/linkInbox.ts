import { useAuthStore } from '../../store/modules/auth';
import { navigationRef } from '../navigationRef';
import { handleDeepLink } from './handleDeepLink';

const waiting: string[] = [];

/** Under a gate there is no navigation; before her first name a new member has only the profile form. */
function hasPlace(): boolean {
  if (!navigationRef.isReady()) return false;
  const place = useAuthStore.getState().connected ? 'TabNavigator' : 'Landing';
  return navigationRef.getRootState()?.routeNames.includes(place) ?? false;
}

/** A link waits until the place that it names exists. */
export function receiveLink(url: string | null | undefined): void {
  if (url) waiting.push(url);
  openWaitingLinks();
}

/** Called whenever the navigation has changed. */
export function openWaitingLinks(): void {
  if (waiting.length === 0 || !hasPlace()) return;
  for (const url of waiting.splice(0)) handleDeepLink({ url });
}
