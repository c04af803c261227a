import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { type Fields, oneOf } from '@/platform/schema';
import { savedAs } from '../persistence';

/** Saved as its number. */
export enum BadgeStates {
  /** Not decided yet. */
  NEUTRAL = 0,
  DISPLAYED = 1,
  /** Seen; stays away until another challenge comes. */
  HIDDEN = 2,
}

interface Badges {
  ongoingChallengeBadgeDisplayed: BadgeStates;
  upcomingChallengeBadgeDisplayed: BadgeStates;
}

interface ExploreBadgesState extends Badges {
  setBadgesState: (badges: Partial<Badges>) => void;
}

const badge = oneOf(BadgeStates.NEUTRAL, BadgeStates.DISPLAYED, BadgeStates.HIDDEN);
export const badgeFields: Fields<Badges> = {
  ongoingChallengeBadgeDisplayed: badge,
  upcomingChallengeBadgeDisplayed: badge,
};

export const useExploreBadgesStore = create<ExploreBadgesState>()(
  persist(
    (set) => ({
      ongoingChallengeBadgeDisplayed: BadgeStates.NEUTRAL,
      upcomingChallengeBadgeDisplayed: BadgeStates.NEUTRAL,
      setBadgesState: (badges) => set(badges),
    }),
    savedAs<ExploreBadgesState>({
      name: 'exploreBadgesStorage',
      version: 1,
      fields: badgeFields,
    }),
  ),
);
