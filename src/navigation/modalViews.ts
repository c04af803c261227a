import type { ComponentType } from 'react';

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each content has its own properties
type LoadContent = () => ComponentType<any>;

const pending: LoadContent = () => (require('./PendingModal') as typeof import('./PendingModal')).PendingModal;

/** Contents of modals that links open, found when they are needed; their features replace `pending`. */
export const modalViews = {
  ChallengeJoined: pending,
  ChallengeUnfortunatelyOver: pending,
  ConfettiForeground: () =>
    (require('../components/decoration/ConfettiForeground') as typeof import('../components/decoration/ConfettiForeground'))
      .ConfettiForeground,
};
