export const challengeCalendar = {
  membersDoingChallenge: 'members are doing it with you!',
  membersWhoCompletedText1: "You're part of the ",
  membersWhoCompletedText2: '{{number}} members ',
  membersWhoCompletedText3: 'who have completed the full challenge 🙌',
  challengeEndsLabel: 'Challenge ends on ',
  challengeEndsTimeLeft: 'Time left',
  challengeEndsTodayText1: 'Challenge ends ',
  challengeEndsTodayText2: 'today!',
  timeToBrag: 'Time to brag!',
} as const;
