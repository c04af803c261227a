import { useLaunchActions } from './bootstrap/useLaunchActions';
import { useCrashRecovery } from './bootstrap/crash/useCrashRecovery';
import { useCustomDebugMenu } from './bootstrap/debugMenu/useCustomDebugMenu';
import { useSavePushToken } from './bootstrap/notifications/useSavePushToken';
import { useIntercom } from './bootstrap/supportChat/useIntercom';
import { useMixpanel } from './bootstrap/useMixpanel';
import { useReplayOnboarding } from './bootstrap/useReplayOnboarding';
import { useExploreBadges } from './features/explore/useExploreBadges';
import { useInitialReminderSync } from './features/reminders/useSyncReminders';
import { useFetchProfile } from './store/useFetchProfile';
import { useGrowthbook } from './store/useGrowthbook';
import { useQueryQueueConsumer } from './store/useQueryQueueConsumer';

/** Starts the services of the whole app. It draws nothing and lives beside the screens, so that it can navigate. */
export function Bootstrap() {
  useCrashRecovery();
  useReplayOnboarding();
  useExploreBadges();
  useIntercom();
  useMixpanel();
  useGrowthbook();
  useCustomDebugMenu();
  useQueryQueueConsumer();
  useFetchProfile();
  useSavePushToken();
  useInitialReminderSync();
  useLaunchActions();
  return null;
}
