import { useEffect } from 'react';

import { getName } from '@/api/userProfile';
import { I18n } from '@/localisation/I18n';
import { useAuthStore } from '@/store/modules/auth';
import { useProfileStore } from '@/store/modules/userProfile';
import { useSettingsStore } from '@/store/modules/userSettings';
import { setMixpanelProfileProperty } from '@/utils/analytics';

/** Sends the member's profile to the product analytics, after each sign-in and at each start of the app. */
export function useMixpanel(): void {
  const connected = useAuthStore((state) => state.connected);
  useEffect(() => {
    if (!connected) return;
    const profile = useProfileStore.getState();
    const name = getName(profile, useSettingsStore.getState().locale ?? I18n.defaultLocale);
    setMixpanelProfileProperty('$name', name || undefined);
    setMixpanelProfileProperty('$email', profile.email);
    if (!profile.isCoachingClient) return;
    setMixpanelProfileProperty('$programStartDate', profile.programStartDate ?? null);
    setMixpanelProfileProperty('$clientType', profile.clientType ?? null);
    setMixpanelProfileProperty('$coachEmail', profile.coachEmail ?? null);
    setMixpanelProfileProperty('$workoutsDoneAllTime', profile.workoutsDoneAllTime);
  }, [connected]);
}
