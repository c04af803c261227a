/** Contents of modals that links open, found when they are needed. */
export const modalViews = {
  ChallengeJoinedByLink: () =>
    (require('@/features/challenges/joined/ChallengeJoined') as typeof import('@/features/challenges/joined/ChallengeJoined'))
      .ChallengeJoinedByLink,
  ChallengeUnfortunatelyOver: () =>
    (
      require('@/features/challenges/popups/ChallengeUnfortunatelyOver') as typeof import('@/features/challenges/popups/ChallengeUnfortunatelyOver')
    ).ChallengeUnfortunatelyOver,
  ConfettiForeground: () =>
    (require('@/components/decoration/ConfettiForeground') as typeof import('@/components/decoration/ConfettiForeground'))
      .ConfettiForeground,
};
