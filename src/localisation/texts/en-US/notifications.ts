export const notifications = {
  rest: {
    title: 'Rest complete!',
    body: 'Time to get back to work',
  },
  fourDaysInactivity: {
    title: 'Short on time?',
    body: 'Tap here to start a quick 10-minute workout 💪',
  },
  sevenDaysInactivity: {
    title: 'We’ve missed you! 💜',
    body: 'A week off is no big deal. Tap here for a workout to ease you back in.',
  },
  timedSet: {
    title: 'Times up!',
    body: 'Great work!',
  },
  scheduledWorkout: {
    title: 'Time to train! 💪',
    body: "It's time for your scheduled workout. Tap here to get started!",
  },
  workoutNotFinished: {
    title: 'Ongoing Workout',
    body: "Seems like you haven't completed your latest workout. Want to mark it as completed?",
  },
  challengeStarts: {
    body: "The {{challengeName}} Challenge has officially started. Let's go!",
    title: 'Challenge Time 💪',
  },
  measurementTracking: {
    title: 'Time to track your weight!',
    description: "Fluctuations are normal. It's the commitment to the process that leads to positive changes over time.",
  },
} as const;
