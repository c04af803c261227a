export const profile = {
  history: {
    title: 'Workout History',
    filterButtonLabel: 'Filter',
    openHistoryError: 'Cannot open detailed history for this workout. Please try again later.',
    noHistoryUnfilteredTitle: 'Nothing to display—yet!',
    noHistoryUnfilteredText:
      'Your workout history will start to show up here as soon as you complete at least one workout.',
    noHistoryFilteredText: 'No workouts match your filters! Try disabling them or changing them.',
    noHistoryFilteredTitle: 'Nothing to display',
    activeFilters: 'Active filters',
    activeFilter: 'Active filter',
    tags: {
      challenge: 'Challenge',
      program: 'Program',
      all: 'All',
      workout: 'Workout',
    },
    filter: {
      title: 'Filter workouts',
      workoutType: 'Workout type',
      clearAll: 'Reset',
      startDate: 'Start date',
      endDate: 'End date',
      chooseDate: 'Choose...',
    },
  },
  egoStats: {
    workouts: 'workouts',
    trainingTime: 'training time',
    programsDone: 'programs done',
  },
  tabs: {
    stats: 'stats',
    history: 'history',
    progress: 'Progress',
  },
  historyGraph: {
    graphTitle: 'Workout duration',
    notEnoughWorkouts:
      'Your average workout duration will appear here as soon as you complete at least two workouts.',
    bottomText2: '{{duration}} minutes across {{numberOfWorkouts}} workouts.',
    bottomText3: ' Last week, it was {{duration}} minutes across {{numberOfWorkouts}} workouts.',
    bottomText1: 'Your average workout duration this week is ',
  },
  muscleGroups: {
    blockTitle: 'Trained Muscles',
  },
  overlay: {
    title: 'Your custom goals',
    tip:
      'We’ve preset your weekly workouts and minutes to match the program you chose. Tap the pencil to set your own goals!',
  },
  profilePictureOptinModal: {
    modalTitle: 'Could we display your picture to help motivate other Veza users?',
    modalText:
      'A small version of your picture may show up at random in parts of the app, just like in the example above. You can change your mind at any time in the settings.',
    allow: 'Yes, I’m in',
    deny: 'Maybe later',
    success: 'Preference was successfully saved!',
    error: 'Error saving preference, please change it from the settings page.',
  },
  measurementTracker: {
    title: 'body measurement tracker',
    sortTitle: 'time frame',
    emptyPlaceholder: 'Add your first entry to unlock the graph',
    addEntry: 'add a new entry',
    seeAllEntries: 'See all entries',
    learnMoreDescription: 'reasons to start tracking your fitness progress now',
    waistlineAverage: 'Waistline Average',
    waistlineChange: 'Change based on trend',
    weightAverage: 'Bodyweight Average',
    weightChange: 'Change based on trend',
    periodWarningMessage:
      'Your period might have contribute to data fluctuations around these dates.',
  },
  measurementExplanations: {
    title: 'How we calculate this change',
    text:
      'With 2 entries in the selected time frame, the change is your second value minus the first one.\n\nWith 3 entries or more, it’s the average of the last 33% of your entries minus the average of the first 33%. That way, day-to-day fluctuations don’t hide your real progress.',
  },
  workoutsDoneTitle: 'Workouts',
  trainingTimeTitle: 'Active time',
  workoutsCompletedLabel: 'completed',
  thisWeekSectionTitle: 'This week',
  programProgressionTitle: 'Current program',
  workoutsCompletedLabelLeft: 'Completed',
  allTimeStatsTitle: 'All time',
  weeklyGoal: 'Weekly goal:',
  updateWorkoutPerWeekTitle: 'Choose your workout goal',
  updateWorkoutPerWeekDescription: 'Total number of workouts per week',
  updateActiveTimePerWeekDescription: 'Total workout time per week in minutes',
  updateActiveTimePerWeekTitle: 'Choose your Active Time goal',
  objectivePreferenceUpdated: 'Your new objective has been saved!',
  thisWeekSectionSubtitle: 'Progress is reset every Sunday night',
  memberSince: 'Member since {{date}}',
} as const;
