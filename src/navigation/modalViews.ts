import type { LoadView } from './views';

const pending: LoadView = () => (require('./PendingModal') as typeof import('./PendingModal')).PendingModal;

/** Contents of modals that links open, found when they are needed; their features replace `pending`. */
export const modalViews = {
  ChallengeJoined: pending,
  ChallengeUnfortunatelyOver: pending,
  ConfettiForeground: () =>
    (require('../components/decoration/ConfettiForeground') as typeof import('../components/decoration/ConfettiForeground'))
      .ConfettiForeground,
};
