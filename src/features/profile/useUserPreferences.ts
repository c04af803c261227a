import { requestGraphQL } from '@/api/graphql';
import { UpdateUserProfilePictureUsageAllowedDocument } from '@/definitions/graphql/generated';
import { useSettingsStore } from '@/store/modules/userSettings';

/** Her answers about the use of her picture and about haptics. */
export function useUserPreferences() {
  const setPersonalPreferences = useSettingsStore((state) => state.setPersonalPreferences);
  return {
    /** Fails, with the old answer kept, when the backend hasn't heard her: it shows her picture to others. */
    async saveProfilePictureUsagePreference(profilePictureUsageAllowed: boolean): Promise<void> {
      await requestGraphQL(UpdateUserProfilePictureUsageAllowedDocument, { profilePictureUsageAllowed });
      setPersonalPreferences({ profilePictureUsageAllowed });
    },
    /** On this phone only. */
    async saveHapticPreference(haptics: boolean): Promise<void> {
      setPersonalPreferences({ haptics });
    },
  };
}
