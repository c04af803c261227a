import { useAuthStore } from '../store/modules/auth';
import { useInterfaceStore } from '../store/modules/interface';
import { useOnboardingStore } from '../store/modules/onboarding';
import { useProfileStore } from '../store/modules/userProfile';
import { editProfileRoute, modalRoute, notificationsConfirmationRoute, type StackRoute, stackRoutes } from './stackRoutes';

/** Which screens exist at all for the visitor. */
export type ScreenSet = 'guest' | 'onboarding' | 'missingName' | 'notifications' | 'member';

interface Visitor {
  connected: boolean;
  firstName: string | null;
  shouldDisplayOnboarding: boolean;
  displayNotificationsConfirmationPage: boolean;
}

export function chooseScreenSet(visitor: Visitor): ScreenSet {
  if (!visitor.connected) return 'guest';
  if (visitor.shouldDisplayOnboarding) return 'onboarding';
  if (!visitor.firstName?.trim()) return 'missingName';
  return visitor.displayNotificationsConfirmationPage ? 'notifications' : 'member';
}

const guestRoutes = stackRoutes.filter(({ guest, common }) => guest || common);
const memberRoutes = stackRoutes.filter(({ guest, common }) => !guest || common);

/** The first one is the first screen; a modal can open over every set. */
export const routesOfScreenSet: Record<ScreenSet, StackRoute[]> = {
  guest: [...guestRoutes, modalRoute],
  onboarding: [...memberRoutes, modalRoute],
  missingName: [editProfileRoute, modalRoute],
  notifications: [notificationsConfirmationRoute, modalRoute],
  member: [{ name: 'TabNavigator' }, ...memberRoutes, modalRoute],
};

export function useScreenSet(): ScreenSet {
  const connected = useAuthStore((state) => state.connected);
  const firstName = useProfileStore((state) => state.firstName);
  const shouldDisplayOnboarding = useOnboardingStore((state) => state.shouldDisplayOnboardingWhenLoggedIn);
  const displayNotificationsConfirmationPage = useInterfaceStore(
    (state) => state.displayNotificationsConfirmationPage,
  );
  return chooseScreenSet({
    connected,
    firstName,
    shouldDisplayOnboarding,
    displayNotificationsConfirmationPage,
  });
}
