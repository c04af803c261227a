import {
  ClientType,
  type SelfUserFieldsFragment,
  type SupportedPlatforms,
  UnitSystems,
  UserRoles,
} from '@/definitions/graphql/generated';
import { dateText, flag, listOf, oneOf, orElse, orNull, read, type Schema, text, whole } from '@/platform/schema';

const orNothing = <Value>(schema: Schema<Value>): Schema<Value | null> => orElse(orNull(schema), null);
/** For a record whose fields all have something to fall back to. */
const orEmpty = <Value>(schema: Schema<Value>): Schema<Value> => orElse(schema, read(schema, {})!);

const credentials = whole({
  pinCode: orNothing(text),
  intercomHashAndroid: orNothing(text),
  intercomHashIOS: orNothing(text),
  intercomHashWeb: orNothing(text),
  intercomJwtAndroid: orNothing(text),
  intercomJwtIOS: orNothing(text),
  intercomJwtWeb: orNothing(text),
});

const units = oneOf(...Object.values(UnitSystems));
const settings = whole({
  locale: orNothing(text),
  unitSystem: orNothing(units),
  workoutSounds: orNothing(flag),
  profilePictureUsageAllowed: orNothing(flag),
  coachingPushNotificationsAllowed: orNothing(flag),
  preventSleepMode: orNothing(flag),
  measurementUnits: orNothing(units),
});

const address = whole({ url: text });
const coach = whole({
  id: text,
  firstName: orElse(text, ''),
  email: orElse(text, ''),
  coachDetails: orNothing(whole({ lineId: orNothing(text), video: orNothing(address) })),
});
const clientDetails = whole({
  programStartDate: orNothing(dateText),
  clientType: orNothing(oneOf(...Object.values(ClientType))),
});

/** Without an id there is no member; of everything else she keeps what fits. */
const selfUser = whole({
  id: text.assert((id) => id !== ''),
  firstName: orNothing(text),
  lastName: orNothing(text),
  profilePicture: orNothing(address),
  credentials: orEmpty(credentials),
  settings: orEmpty(settings),
  activeProgramId: orNothing(text),
  createdAt: orElse(dateText, ''),
  email: orElse(text, ''),
  // Older accounts have it in small letters.
  platform: orNothing(text as Schema<string> as Schema<SupportedPlatforms>),
  onboardingMatchingAnswers: orNothing(text),
  shouldDisplayOnboarding: orElse(flag, false),
  webFunnelAnalytics: orNothing(text),
  registrationSource: orNothing(text),
  role: orElse(oneOf(...Object.values(UserRoles)), UserRoles.User),
  birthDate: orNothing(dateText),
  coaches: orElse(listOf(coach), []),
  clientDetails: orNothing(clientDetails),
});

export function readSelfUser(answer: unknown): SelfUserFieldsFragment {
  const user = read(selfUser, answer);
  if (!user) throw new Error('The answer holds no member.');
  return user;
}

export const readPicture = (answer: unknown): { url: string } | null => read(address, answer) ?? null;
