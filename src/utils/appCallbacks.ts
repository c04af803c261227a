/** Who is signed in, as the outside services learn it. */
export interface IdentifiedMember {
  id: string;
  email: string;
  /** As the member's language writes it; can be empty. */
  name: string;
  createdAt: string | null;
  /** Proves the member's identity to the support chat. */
  supportChatToken: string | null;
}

/** What requests and stores cause in the rooms above them. */
export interface AppCallbacks {
  logEvent(name: string, properties?: Record<string, unknown>): void;
  /** Reports a failure that nobody expected; `location` is short and in kebab case. */
  captureException(error: unknown, location: string): void;

  /** A profile was fetched: tell analytics, support chat and error reporting whose session this is. */
  identifyMember(member: IdentifiedMember): Promise<void>;
  /** A session began or was renewed and its profile is known: log in to the engagement messages. */
  onSignedIn(): void;
  /** The member signs out: Google Sign-In, product analytics and error reporting forget her. */
  forgetMember(): void;

  /** Signing out: closes every open modal. */
  closeModals(): void;
  /** Lets her choose one of her progress pictures, after the PIN where it must be asked. */
  openPictureSelection(onSelect: (address: string) => void): void;
  /** Signing out: forgets the saved running workout. */
  emptyOngoingWorkout(): Promise<void>;

  /** Cancels the scheduled notifications of one kind, or of all. */
  cancelNotification(name: string): Promise<void>;
  cancelAllScheduledNotifications(): Promise<void>;

  /** The flag service put this member into a variation of an experiment. */
  onExperiment(experiment: { key: string; variationId: number; value: unknown }): void;
}

/** Quiet until the rooms above have registered theirs. */
export const appCallbacks: AppCallbacks = {
  logEvent: () => undefined,
  captureException: (error, location) => console.error(location, error),
  identifyMember: async () => undefined,
  onSignedIn: () => undefined,
  forgetMember: () => undefined,
  closeModals: () => undefined,
  openPictureSelection: () => undefined,
  emptyOngoingWorkout: async () => undefined,
  cancelNotification: async () => undefined,
  cancelAllScheduledNotifications: async () => undefined,
  onExperiment: () => undefined,
};

/** Called as the app loads; every room registers what is its own. */
export function registerAppCallbacks(callbacks: Partial<AppCallbacks>): void {
  Object.assign(appCallbacks, callbacks);
}
