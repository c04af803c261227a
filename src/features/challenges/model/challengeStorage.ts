import { keyValueStorage } from '@/platform/keyValueStorage';

/** What the phone remembers of challenges. All but `joined` are kept for good: each thing happens once a challenge. */
export const challengeKeys = {
  joined: 'challenge-joined',
  progressSeen: (id: string) => `challenge-checkYourProgress-${id}`,
  startReminder: (id: string) => `notification-challenge-${id}`,
  fullProgressShown: (id: string) => `challenge-completedProgress-${id}`,
  /** A list of workout ids. */
  celebratedDays: (id: string) => `challenge-days-completed-${id}`,
  celebrated: (id: string) => `challenge-completed-${id}`,
  shared: (id: string) => `share-icon-clicked-${id}`,
};

/** The challenge that she joined on this phone, as it was then: told again when it has ended. */
export interface JoinedChallengeRecord {
  id: string;
  challengeName: string;
  thumbnailUrl?: string;
  numberOfParticipants: number;
}

export const rememberJoined = (record: JoinedChallengeRecord) =>
  keyValueStorage.setItem(challengeKeys.joined, JSON.stringify(record));

export const forgetJoined = () => keyValueStorage.removeItem(challengeKeys.joined);
