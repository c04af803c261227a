import { SwitchLine } from '@/components/inputs/SwitchLine';
import { HEALTH_APP_NAME, useConnectHealthApp } from '@/features/coachingClient/useConnectHealthApp';
import { useUserPreferences } from '@/features/profile/useUserPreferences';
import { I18n } from '@/localisation/I18n';
import { useABTestingStore } from '@/store/modules/abTesting';
import { useProfileStore } from '@/store/modules/userProfile';
import { useSettingsStore } from '@/store/modules/userSettings';
import { useFirstOfBurst } from '@/utils/firstOfBurst';
import { isIOS } from '@/utils/os';
import { useBackendPreference } from './useBackendPreference';

export function UserPreferences() {
  const isCoachingClient = useProfileStore((state) => state.isCoachingClient);
  const hasDashboard = useABTestingStore((state) => state['october-2024-coaching-dashboard']);
  return (
    <>
      <PictureUsage />
      {isCoachingClient && hasDashboard ? <HealthApp /> : null}
      {isIOS ? <Haptics /> : null}
    </>
  );
}

function PictureUsage() {
  // Ignores the second tap of a double tap. Otherwise the app would send the change to the backend, and at once take it back.
  const isFirstPress = useFirstOfBurst();
  const stored = useSettingsStore((state) => state.profilePictureUsageAllowed);
  const { saveProfilePictureUsagePreference } = useUserPreferences();
  const { value, change } = useBackendPreference({ stored: stored ?? false, save: saveProfilePictureUsagePreference });
  return (
    <SwitchLine
      title={I18n.t('settings.profilePictureUsageAllowed')}
      description={I18n.t('settings.profilePictureUsageAllowedDescription')}
      value={value}
      onChange={(allowed) => isFirstPress() && void change(allowed)}
    />
  );
}

function HealthApp() {
  const { isHealthAppConnected, initializeHealthApp, revokeHealthAppPermissions } = useConnectHealthApp();
  return (
    <SwitchLine
      title={I18n.t('coachingClient.connect.title', { app: HEALTH_APP_NAME })}
      description={I18n.t('coachingClient.connect.text')}
      value={isHealthAppConnected}
      onChange={(isOn) => (isOn ? void initializeHealthApp() : revokeHealthAppPermissions())}
    />
  );
}

function Haptics() {
  const haptics = useSettingsStore((state) => state.haptics);
  const { saveHapticPreference } = useUserPreferences();
  return (
    <SwitchLine
      title={I18n.t('settings.hapticsAllowed')}
      value={haptics}
      onChange={(value) => void saveHapticPreference(value)}
    />
  );
}
