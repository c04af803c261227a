import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { currentSession } from '@/api/memberSession';
import { fetchProfile, fetchUserProfilePicture } from '@/api/userProfile';
import type { ClientType, SelfUserFieldsFragment, UserRoles } from '@/definitions/graphql/generated';
import { I18n } from '@/localisation/I18n';
import { captureException } from '@/utils/analytics';
import { resetPinCodeInKeychain, setPinCodeInKeychain } from '@/utils/pinCode';
import { readSavedStore, savedAs } from '../persistence';
import { onSessionEnd } from '../personalData';
import { noCredentials, profileFields } from '../profileFields';
import { applyMember, fetchWhatBelongsToHer } from '../profileSideEffects';
import { useSettingsStore } from './userSettings';

export interface ProfileCredentials {
  intercomHashAndroid: string | null;
  intercomHashIOS: string | null;
  intercomJwtAndroid: string | null;
  intercomJwtIOS: string | null;
  /** Kept in memory only; the device keeps it in secure storage. */
  pinCode: string | null;
}

interface Profile {
  id: string | null;
  email: string | null;
  firstName: string | null;
  lastName: string | null;
  activeProgramId: string | null;
  credentials: ProfileCredentials;
  /** JSON text, for members who came from the web sign-up. */
  webFunnelAnalytics: string | null;
  profilePicture: { url: string } | null;
  createdAt: string | null;
  registrationSource: string | null;
  role: UserRoles | null;
  birthDate: string | null;
  workoutsDoneAllTime: number | null;
  /** The link that signed her in asked for a new password. */
  openNewPasswordPopup: boolean;
  /** An ISO 8601 text once it comes back from storage. */
  lastFetchedDate: Date | string | null;
  /** Her hearts and numbers are still to be fetched: she is in without them. */
  isPartial: boolean;
}

/** Unknown until the first fetch. */
interface CoachingProfile {
  isCoachingClient?: boolean;
  programStartDate?: string | null;
  clientType?: ClientType | null;
  coachEmail?: string;
}

interface ProfileActions {
  fetchProfile: () => Promise<void>;
  /** The least that she needs to be signed in. The rest follows with what it answers. */
  fetchMember: () => Promise<() => Promise<void>>;
  fetchProfilePicture: () => Promise<void>;
  reset: () => void;
  setActiveProgramId: (id: string) => void;
  setFirstAndLastName: (names: { firstName?: string; lastName?: string }) => void;
  setBirthDate: (date: string) => void;
  setUserProfilePicture: (picture: { url: string } | null) => void;
  setPinCode: (pinCode: string | null) => void;
}

export type ProfileState = Profile & CoachingProfile & ProfileActions;

const defaults: Profile = {
  id: null,
  email: null,
  firstName: null,
  lastName: null,
  activeProgramId: null,
  credentials: noCredentials,
  webFunnelAnalytics: null,
  profilePicture: null,
  createdAt: null,
  registrationSource: null,
  role: null,
  birthDate: null,
  workoutsDoneAllTime: null,
  openNewPasswordPopup: false,
  lastFetchedDate: null,
  isPartial: false,
};

const noCoaching: CoachingProfile = {
  isCoachingClient: undefined,
  programStartDate: undefined,
  clientType: undefined,
  coachEmail: undefined,
};

function readCoaching({ coaches, clientDetails }: SelfUserFieldsFragment): CoachingProfile {
  return {
    isCoachingClient: coaches.length > 0,
    programStartDate: clientDetails?.programStartDate,
    clientType: clientDetails?.clientType,
    coachEmail: coaches[0]?.email,
  };
}

function readProfile(user: SelfUserFieldsFragment): Partial<Profile> {
  const { intercomHashAndroid, intercomHashIOS, intercomJwtAndroid, intercomJwtIOS, pinCode } = user.credentials;
  return {
    id: user.id,
    registrationSource: user.registrationSource,
    email: user.email,
    createdAt: user.createdAt,
    activeProgramId: user.activeProgramId,
    credentials: { intercomHashAndroid, intercomHashIOS, intercomJwtAndroid, intercomJwtIOS, pinCode },
    firstName: user.firstName,
    profilePicture: user.profilePicture,
    lastName: user.lastName,
    role: user.role,
    birthDate: user.birthDate,
    webFunnelAnalytics: user.webFunnelAnalytics,
  };
}

/** Older versions saved the PIN with the profile: moves it to secure storage. */
async function readAndMovePin(name: string) {
  const saved = await readSavedStore<Partial<ProfileState>>(name);
  const pinCode = saved?.state.credentials?.pinCode;
  if (!saved || !pinCode) return saved;
  await resetPinCodeInKeychain();
  await setPinCodeInKeychain(pinCode);
  const state = withoutPin(saved.state);
  await saving.storage.setItem(name, { ...saved, state });
  return { ...saved, state };
}

function withoutPin<State extends Partial<ProfileState>>(state: State): State {
  return { ...state, credentials: { ...defaults.credentials, ...state.credentials, pinCode: null } };
}

async function migrate(saved: Partial<ProfileState>, version: number): Promise<Partial<ProfileState>> {
  if (version >= 5 || !saved.id) return saved;
  try {
    // Start-up waits for this answer: neither a slow connection nor an old session may hold it up.
    const user = await fetchProfile({ timeout: 5000, withoutTokenRefresh: true });
    return { ...saved, ...readCoaching(user), lastFetchedDate: new Date().toISOString() };
  } catch (error) {
    captureException(error, 'user-profile-migration');
    return saved;
  }
}

const saving = savedAs<ProfileState>({
  name: 'userProfileStorage',
  version: 6,
  fields: profileFields,
  secretField: 'credentials',
  migrate,
  partialize: withoutPin,
  read: readAndMovePin,
});

export const useProfileStore = create<ProfileState>()(
  persist(
    (set, get) => {
      /** What she does here is newer than any answer that is on its way. */
      const change = (fields: Partial<Profile>) => {
        currentSession().noteChange();
        set(fields);
      };
      return {
        ...defaults,

        fetchProfile: async () => {
          const fetchRest = await get().fetchMember();
          await fetchRest();
        },
        fetchMember: async () => {
          const session = currentSession();
          const user = await session.withLatest(async (check) => {
            const answer = await fetchProfile();
            check();
            set({ ...readProfile(answer), ...readCoaching(answer), lastFetchedDate: new Date(), isPartial: true });
            await applyMember(answer, check);
            return answer;
          });
          return () =>
            session.withLatest(async (check) => {
              const locale = useSettingsStore.getState().locale || I18n.defaultLocale;
              set({ workoutsDoneAllTime: await fetchWhatBelongsToHer(user, locale, check), isPartial: false });
            });
        },
        fetchProfilePicture: () =>
          currentSession().withLatest(async (check) => {
            const profilePicture = await fetchUserProfilePicture();
            check();
            set({ profilePicture });
          }),
        // The sign-in form offers the e-mail again.
        reset: () => set(({ email }) => ({ ...defaults, email })),
        setActiveProgramId: (activeProgramId) => change({ activeProgramId }),
        setFirstAndLastName: (names) => change(names),
        setBirthDate: (birthDate) => change({ birthDate }),
        setUserProfilePicture: (profilePicture) => change({ profilePicture }),
        setPinCode: (pinCode) => change({ credentials: { ...get().credentials, pinCode } }),
      };
    },
    saving,
  ),
);

onSessionEnd(() => {
  useProfileStore.getState().reset();
  useProfileStore.setState(noCoaching);
});
