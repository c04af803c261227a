export const onboarding = {
  daysPerWeek: 'Days per week',
  gym: 'Gym',
  home: 'Home',
  welcomeMessage: {
    welcomeText1: 'Hey{{firstName}}, so glad to welcome you! I’m ',
    welcomeText2: ', lead trainer of Veza.',
    welcomeText3: 'Just a few quick questions to create your perfect plan...',
    welcomeText3Connected: 'Just a few quick questions to customize your experience…',
  },
  step1: {
    title: 'What is your main goal?',
    loseFat: 'Lose fat',
    getToned: 'Get toned',
    buildMuscle: 'Build muscle',
    improveHealth: 'Improve health',
  },
  step2: {
    title: 'What is your fitness level?',
    swipeForOptions: 'Swipe for options',
    level1Name: 'Fitness learner',
    level1Description: 'I have less than 6 months worth of fitness training experience',
    level2Name: 'Workout queen',
    level2Description: 'I’ve been taking fitness classes 2-3 times per week for more than 6 months',
    level3Description: 'I do fitness workouts 3-5 times per week and never miss a training day',
    level3Name: 'Training veteran',
  },
  step3: {
    title: 'What is your ideal workout duration?',
  },
  step4: {
    title: 'What equipment do you have handy?',
    noEquipmentTitle: 'No equipment',
    noEquipmentDescription:
      'No worries! Well-designed bodyweight workouts can be pretty effective.',
    homeEquipmentTitle: 'Home equipment',
    homeEquipmentDescription: 'Resistance bands, hip circles, and some light dumbbells',
    fullGymTitle: 'Full gym',
    fullGymDescription: 'Lock’n loaded! Barbell, cable machines, kettlebells, you name it!',
    confirmButton: 'Get custom program',
    confirmButtonWorkoutPreselected: 'Get my program',
  },
  programRecommendation: {
    chooseOtherProgram: 'Choose another program',
    congratulations: 'Congratulations,',
    hey: 'Hey, {{firstName}}',
    your: 'Your',
    programIsReady: 'program is ready!',
    whatYouGet: 'What You Get',
    with: 'with {{trainer}}',
    chooseProgram: 'Choose this program',
    goals: {
      loseFat: 'fat loss',
      getToned: 'tone up',
      buildMuscle: 'strength',
      improveHealth: 'health',
    },
  },
  benefits: {
    expertGuidanceTitle: 'step-by-step expert guidance',
    exclusiveChallengesTitle: 'New & exclusive Challenges every month to keep you motivated',
    deliciousRecipesTitle: '170+ easy, delicious & Nutritionist-approved recipes',
    yogaClassesTitle: '30+ yoga & stretching classes to wind down your stress and prevent injuries',
    thousandWorkoutsTitle: '1,000+ home & gym workouts',
    supportiveCommunityTitle: 'a supportive & vibrant community of like-minded Women',
    expertGuidanceDescription:
      'Our trainers show you every move, count with you and remind you of good form. All you need to do is press play.',
    exclusiveChallengesDescription:
      'Take on a fresh challenge with thousands of other Veza members. It’s so much easier to keep going when you start together!',
    deliciousRecipesDescription:
      'From five-minute breakfasts to cozy dinners: food you’ll love that fits your goals, with no starving and no strange ingredients.',
    yogaClassesDescription:
      'Tight hips? Long day at your desk? Slow down, breathe and give your body the care it needs between workouts.',
    thousandWorkoutsDescription:
      'Ten minutes in your living room or a full hour at the gym: there’s always a workout that fits your day.',
    supportiveCommunityDescription:
      'Share your wins, ask your questions and lean on other Veza members on the days when the couch is calling.',
  },
  fakeLoader: {
    step1: 'Analyzing your answers...',
    step2: 'Determining your ideal program...',
    step2ProgramPreSelected: 'Setting up your account...',
    step3: 'Customizing your experience...',
    step4: 'Getting everything ready...',
    step5Part1: 'Done! Here’s your full plan of',
    step5Part2: 'and',
    step5Part3: 'workouts',
    step5ProgramPreSelected: 'Done! Your full program is awaiting you…',
    levels: {
      beginner: 'easy to follow',
      intermediate: 'dynamic',
      advanced: 'intense',
    },
    workoutDurations: {
      short: 'quick',
      medium: 'time-effective',
      long: 'thorough',
    },
  },
  att: {
    text1:
      'Quick question: would you help us improve your experience and our products by allowing tracking?',
    text2: 'Your identity would remain',
    text3: 'private at all times',
    bottomHint:
      'After you click ‘Continue’, you will be able to grant or deny permission for us to use your data.',
  },
} as const;
