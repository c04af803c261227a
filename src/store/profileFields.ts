import { ClientType, UserRoles } from '@/definitions/graphql/generated';
import type { AppleCredential } from '@/platform/appleSignIn';
import { dateText, type Fields, flag, number, oneOf, orNull, text, whole, withDefaults, type Schema } from '@/platform/schema';
import type { ProfileCredentials, ProfileState } from './modules/userProfile';
import type { Saved } from './persistence';

export const noCredentials: ProfileCredentials = {
  intercomHashAndroid: null,
  intercomHashIOS: null,
  intercomJwtAndroid: null,
  intercomJwtIOS: null,
  pinCode: null,
};

export const profileFields: Fields<Saved<ProfileState>> = {
  id: orNull(text),
  email: orNull(text),
  firstName: orNull(text),
  lastName: orNull(text),
  activeProgramId: orNull(text),
  credentials: withDefaults(noCredentials, {
    intercomHashAndroid: orNull(text),
    intercomHashIOS: orNull(text),
    intercomJwtAndroid: orNull(text),
    intercomJwtIOS: orNull(text),
    pinCode: orNull(text),
  }),
  webFunnelAnalytics: orNull(text),
  profilePicture: orNull(whole({ url: text })),
  createdAt: orNull(dateText),
  registrationSource: orNull(text),
  role: orNull(oneOf(...Object.values(UserRoles))),
  birthDate: orNull(dateText),
  workoutsDoneAllTime: orNull(number),
  openNewPasswordPopup: flag,
  lastFetchedDate: orNull(dateText),
  isPartial: flag,
  isCoachingClient: flag,
  programStartDate: orNull(dateText),
  clientType: orNull(oneOf(...Object.values(ClientType))),
  coachEmail: text,
};

export const appleCredential: Schema<AppleCredential> = whole({
  identityToken: orNull(text),
  fullName: orNull(whole({ givenName: orNull(text), familyName: orNull(text) })),
});
