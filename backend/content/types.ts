/** A text in the two languages of the app. */
export type Text = { en: string; zh: string };

/** 1 beginner, 2 intermediate, 3 advanced. */
export type Level = 1 | 2 | 3;

/** The name of a picture, clip or sound; the media folder holds one file for each. */
export type MediaSlug = string;

export type Trainer = {
  slug: string;
  firstName: string;
  lastName: string;
  /** Accent of her programmes' screens. */
  primaryColor?: string;
  /** Round portrait. */
  picture: MediaSlug;
  /** Half-length figure on a transparent ground. */
  portrait: MediaSlug;
};

export type Equipment = {
  slug: string;
  name: Text;
  /** Something people keep at home. */
  home: boolean;
  image?: MediaSlug;
};

type MuscleSlug =
  | 'abs'
  | 'abductors'
  | 'adductors'
  | 'biceps'
  | 'calves'
  | 'chest'
  | 'core'
  | 'forearm'
  | 'glutes'
  | 'hamstrings'
  | 'lats'
  | 'lower-back'
  | 'middle-back'
  | 'neck'
  | 'quads'
  | 'shoulder'
  | 'traps'
  | 'triceps';

export type MuscleGroup = { slug: MuscleSlug; name: Text };

type AreaSlug = 'full-body' | 'upper-body' | 'lower-body' | 'abs';

export type TargetedArea = { slug: AreaSlug; title: Text };

export type Objective = { slug: string; name: Text };

/** A coloured label: workout, article and recipe categories. */
export type Category = { slug: string; title: Text; color: string };

export type Exercise = {
  slug: string;
  title: Text;
  /** How it is done. */
  description: Text;
  /** One line: what to watch. */
  info: Text;
  level: Level;
  mainMuscle: MuscleSlug;
  secondaryMuscle?: MuscleSlug;
  equipment: string[];
  /** Seconds that one repetition takes. */
  repDuration: number;
  bodyweight: boolean;
  /** Groups of exercises that can stand in for one another. */
  alternatives: string[];
  /** Groups that stand in for it without it being one of them. */
  replacedBy?: string[];
  /** The clips that exist: "Excerpt" loops in the players, "Full" is the demonstration. */
  clips: ('Excerpt' | 'Full')[];
  /** What the trainer says; one is picked at random. */
  cues: Text[];
};

type SlotSet = {
  /** Repetitions, or seconds in a "TIME" slot. */
  reps: number;
  toFailure?: boolean;
};

export type Slot = {
  exercise: string;
  type: 'REPS' | 'TIME';
  sets: SlotSet[];
  restBetweenSets: number;
  restAfterLastSet: number;
  /** The member can swap the exercise. */
  swappable: boolean;
};

export type Circuit = {
  /** Order within the workout; the list may be in another order. */
  position: number;
  slots: Slot[];
};

export type Workout = {
  slug: string;
  type: 'GENERIC' | 'VIDEO' | 'RECOVERY';
  level: Level;
  title: Text;
  /** HTML. */
  description: Text;
  /** Absent: the app names the targeted areas instead. */
  bodyFocus?: Text;
  trainer: string;
  categories: string[];
  areas: AreaSlug[];
  /** Minutes. */
  estimatedDuration: number;
  /** Minutes; 0 when nobody has timed it yet. */
  actualDuration: number;
  equipment: string[];
  image: MediaSlug;
  /** Has a small picture only. */
  withoutLargePicture?: boolean;
  /** The class of a video or recovery workout; of any other the trainer's presentation. */
  video?: MediaSlug;
  /** Its length in seconds, where it isn't as long as the card says. */
  videoSeconds?: number;
  circuits: Circuit[];
  /** Slug of the workout played before the circuits. */
  warmup?: string;
  /** Seconds on the clock of a time trial. */
  timeTrialDuration?: number;
  /** Completions by members before the seeded accounts came. */
  timesDone: number;
  createdAt: string;
};

export type ProgramTag = { slug: string; name: Text; position: number };

/** One day of a week: a workout's slug, or a rest day. */
export type ProgramDay = string | 'REST';

export type Program = {
  slug: string;
  type: 'REGULAR' | 'CHALLENGE' | 'PERSONAL';
  level: Level;
  /** Training days a week. */
  minDays: number;
  maxDays: number;
  /** Minutes. */
  minDuration: number;
  maxDuration: number;
  gym: boolean;
  home: boolean;
  activeUsers: number;
  title: Text;
  /** HTML. */
  description: Text;
  equipmentText: Text;
  location: Text;
  /** Absent: its author has left. */
  trainer?: string;
  equipment: string[];
  tags: string[];
  objectives: string[];
  areas: AreaSlug[];
  image: MediaSlug;
  /** Programmes of one group differ in training days a week. */
  variationGroup: string;
  /** Seven days each, Monday first; a challenge has all of its days in one week. */
  weeks: ProgramDay[][];
  /** Onboarding answers that lead here; every combination leads to exactly one programme. */
  matches: {
    equipment: ('FULL_GYM' | 'HOME' | 'NONE')[];
    levels: ('BEGINNER' | 'INTERMEDIATE' | 'ADVANCED')[];
    durations: ('SHORT' | 'MEDIUM' | 'LONG')[];
  }[];
  /** Members who have joined a challenge; who have finished this programme. */
  participants?: number;
  completions?: number;
  /** E-mail of the member a personal programme was written for. */
  owner?: string;
  createdAt: string;
};

export type Article = {
  slug: string;
  title: Text;
  /** HTML; `media:SLUG` stands for a picture's address. */
  content: Text;
  /** Absent: nobody signed it. */
  trainer?: string;
  categories: string[];
  image: MediaSlug;
  video?: MediaSlug;
  createdAt: string;
};

export type ArticleSeries = {
  slug: string;
  title: Text;
  description: Text;
  color1: string;
  color2: string;
  image: MediaSlug;
  articles: string[];
};

/** An article shown in the explore tab with workouts that go with it. */
export type ExploreArticle = {
  article: string;
  image: MediaSlug;
  backgroundColor: string;
  label: Text;
  title: Text;
  /** HTML. */
  excerpt: Text;
  workoutsListTitle: Text;
  workouts: string[];
};

/** A hand-picked row of workouts in the explore tab. */
export type WorkoutList = { slug: string; workouts: string[] };

export type IngredientCategory = { slug: string; name: Text };

export type Ingredient = { slug: string; name: Text; category: string; image: MediaSlug };

/** One amount: a count, millilitres or grams. */
export type RecipeIngredient = { ingredient: string } & (
  | { quantity: number }
  | { volume: number }
  | { weight: number }
);

export type Recipe = {
  slug: string;
  title: Text;
  summary: Text;
  /** HTML: one list item a step. */
  content: Text;
  trainer: string;
  tags: string[];
  /** One: cards and filters compare the calories of a portion. None where it is up to her. */
  servings: 0 | 1;
  ingredients: RecipeIngredient[];
  /** Grams. */
  carbs: number;
  proteins: number;
  fat: number;
  /** Seconds. */
  preparationTime: number;
  cookTime: number;
  image: MediaSlug;
  createdAt: string;
};

export type RecipeList = { slug: string; recipes: string[] };

/** A finished workout. Days count back from the day the backend is first started. */
export type PastWorkout = {
  daysAgo: number;
  /** Wall-clock time, "18:40". */
  time: string;
  workout: string;
  minutes: number;
  /** The programme day it was done for; week and day count from 0. */
  programDay?: { program: string; week: number; day: number };
  survey?: { exertion: -2 | -1 | 0 | 1 | 2; rating: 1 | 2 | 3 | 4 | 5 };
};

export type PastMeasurement = {
  daysAgo: number;
  /** Kilograms and centimetres. */
  weight?: number;
  waistline?: number;
  period?: boolean;
  notes?: string;
  /** By their place: front, back, side. */
  pictures?: (MediaSlug | null)[];
  /** The backend has made no thumbnails yet. */
  withoutThumbnails?: boolean;
};

export type HealthGoals = { steps: number; calories: number; proteins: number; carbs: number; fats: number; water: number };

export type SeededTask = {
  exercise: string;
  notes: string;
  /** What she wrote to her film, and what the coach answered to it. */
  sent?: { notes: string; coachNote?: string; isRead?: boolean };
};

export type SeededMeal = {
  daysAgo: number;
  time: string;
  note: string;
  pictures: MediaSlug[];
  /** Its pictures never left her phone. */
  isStuck?: boolean;
  coachNote?: string;
  coachPictures?: MediaSlug[];
  isRead?: boolean;
};

type SeededCheckIn = {
  daysAgo: number;
  diet: 1 | 2 | 3;
  hunger: -2 | -1 | 0 | 1 | 2;
  sleep: 1 | 2 | 3;
  mood: 1 | 2 | 3 | 4 | 5;
  note?: string;
  pictures?: MediaSlug[];
  bloated?: ('BREAKFAST' | 'LUNCH' | 'DINNER')[];
  /** Wall-clock times. */
  asleep?: { from: string; to: string };
  /** She typed the day's steps. */
  typedSteps?: boolean;
};

export type SeededCoaching = {
  /** E-mail of her coach. */
  coach: string;
  /** Below zero: it starts in so many days. */
  startedDaysAgo: number;
  clientType: 'NEW_CLIENT' | 'RENEWAL';
  goals: HealthGoals;
  /** What she reached on past days, the most recent last. */
  days: ({ daysAgo: number } & HealthGoals)[];
  notes: { week: number; daysAgo: number; note: string; film?: MediaSlug; pictures?: MediaSlug[]; tasks: SeededTask[] }[];
  journal: SeededMeal[];
  checkIns: SeededCheckIn[];
};

export type SeededAccount = {
  email: string;
  /** What this account is there to show. */
  about: string;
  firstName: string | null;
  lastName?: string;
  birthDate?: string;
  role?: 'ADMIN' | 'COACH' | 'USER';
  locale: 'en-US' | 'zh-TW';
  /** How she signs in. None: the account waits to be claimed. With "EMAIL" the development password opens it. */
  methods: ('EMAIL' | 'GOOGLE' | 'APPLE' | 'FACEBOOK')[];
  pinCode?: string;
  portrait?: MediaSlug;
  createdDaysAgo: number;
  activeProgram?: string;
  onboardingAnswers?: {
    programGoal?: 'loseFat' | 'getToned' | 'buildMuscle' | 'improveHealth';
    programLevel?: 'BEGINNER' | 'INTERMEDIATE' | 'ADVANCED';
    programWorkoutDuration?: 'SHORT' | 'MEDIUM' | 'LONG';
    programEquipment?: 'FULL_GYM' | 'HOME' | 'NONE';
    skipped?: boolean;
  };
  shouldDisplayOnboarding?: boolean;
  registrationSource?: string;
  webFunnelAnalytics?: { utm_program: string };
  /** She has joined the present challenge and done the workouts of so many days. */
  challengeDays?: number;
  favourites?: { workouts: string[]; articles: string[]; recipes: string[] };
  workouts?: PastWorkout[];
  /** Programme weeks that she has done from the first one on, without missing a workout. */
  finishedWeeks?: { program: string; weeks: number; endedDaysAgo: number }[];
  /** Kilograms that she lifted at first and lifts now, by exercise. */
  weights?: Record<string, { from: number; to: number }>;
  measurements?: PastMeasurement[];
  progressPictures?: { daysAgo: number; time?: string; image: MediaSlug }[];
  /** Each of two pictures, side by side. */
  collages?: { daysAgo: number; images: [MediaSlug, MediaSlug] }[];
  profilePictureUsageAllowed?: boolean;
  /** For coaches. */
  coachDetails?: { lineId: string | null; video: MediaSlug };
  coaching?: SeededCoaching;
};
