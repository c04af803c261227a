import { randomUUID } from 'node:crypto';

import { accounts, developmentPassword } from './content/accounts';
import { programs } from './content/programs';
import type { MediaSlug, PastWorkout, Program, SeededAccount, SeededCoaching, Slot } from './content/types';
import { findWorkout, shownDuration, slotId, weekId } from './library';
import { newAccount } from './newAccount';
import { addRecord } from './ownRecords';
import { currentChallenge, findProgram, firstSeasons } from './programCatalogue';
import { completionPercentage, startProgram, startWeek } from './progress';
import type { Account, CoachFeedback, Data, ExerciseHistory, PlacedPicture } from './records';
import { fingerprint, hashPassword, newToken } from './secrets';
import { expectUpload } from './uploads';

const DAY = 24 * 60 * 60 * 1000;

/** A moment in the member's past, by her wall clock. */
function past(daysAgo: number, time = '12:00'): Date {
  const [hours, minutes] = time.split(':').map(Number);
  const date = new Date();
  date.setDate(date.getDate() - daysAgo);
  date.setHours(hours, minutes, 0, 0);
  // What she did today lies behind her, whatever the hour.
  return daysAgo >= 0 && date.getTime() > Date.now() ? new Date() : date;
}

/** Days are stored as the member's wall clock written as UTC. */
function wallClock(daysAgo: number, time?: string): string {
  const date = past(daysAgo, time);
  return new Date(date.getTime() - date.getTimezoneOffset() * 60 * 1000).toISOString();
}

/** Her first weight grows to today's, in steps of half a kilogram. */
function weightAt({ weights }: SeededAccount, exercise: string, progress: number): number {
  const range = weights?.[exercise];
  return range ? Math.round((range.from + (range.to - range.from) * progress) * 2) / 2 : 0;
}

function exerciseHistories(seeded: SeededAccount, workoutId: string, progress: number, at: string): ExerciseHistory[] {
  const workout = findWorkout(workoutId);
  const setHistories = (slot: Slot) =>
    slot.sets.map(({ reps }, position) => ({
      id: randomUUID(),
      position,
      scored: reps,
      weight: weightAt(seeded, slot.exercise, progress),
      createdAt: at,
      updatedAt: at,
    }));
  return [...workout.circuits]
    .sort((a, b) => a.position - b.position)
    .flatMap((circuit) => circuit.slots.map((slot) => ({ slot, id: slotId(workout, circuit, slot) })))
    .map(({ slot, id }, position) => ({
      id: randomUUID(),
      position,
      type: slot.type,
      circuitExercisesId: id,
      exerciseId: slot.exercise,
      setHistories: setHistories(slot),
    }));
}

function addWorkout(data: Data, account: Account, seeded: SeededAccount, done: PastWorkout, date = past(done.daysAgo, done.time)) {
  const createdAt = date.toISOString();
  const progress = 1 - done.daysAgo / seeded.createdDaysAgo;
  const exercises = exerciseHistories(seeded, done.workout, progress, createdAt);
  const day = done.programDay;
  const program = day && findProgram({ data, account }, day.program);
  const week = program && weekId(program, day.week);
  const repetitions = exercises.filter(({ type }) => type === 'REPS').flatMap(({ setHistories }) => setHistories);
  const history = addRecord(data.workoutHistories, account.id, {
    createdAt,
    idempotencyKey: null,
    workoutId: done.workout,
    position: day?.day ?? 0,
    // Nobody stops at a full minute.
    duration: done.minutes * 60 + ((done.daysAgo * 17) % 60),
    totalReps: repetitions.reduce((sum, { scored }) => sum + scored, 0),
    weekProgressionId: program && week ? startWeek(data, account.id, program, week).id : null,
    exerciseHistories: exercises,
  });
  if (program && week) startProgram(data, account.id, program).currentProgramWeekId = week;
  if (done.survey) {
    addRecord(data.workoutSurveys, account.id, {
      createdAt,
      updatedAt: createdAt,
      workoutId: done.workout,
      workoutHistoryId: history.id,
      programId: program?.slug ?? null,
      exertionRating: done.survey.exertion,
      workoutRating: done.survey.rating,
      from: null,
    });
  }
}

const placePictures = (data: Data, account: Account, media: (MediaSlug | null)[], contentType: string | null = null): PlacedPicture[] =>
  media.flatMap((sample, position) =>
    sample ? [{ id: randomUUID(), position, uploadId: expectUpload(data, account.id, { status: 'PROCESSED', sample, contentType }).id }] : [],
  );

function addCoaching(data: Data, account: Account, coaching: SeededCoaching) {
  const coach = data.accounts.find(({ email }) => email === coaching.coach);
  if (!coach) throw new Error(`There is no coach ${coaching.coach}.`);
  account.coaching = {
    coachAccountId: coach.id,
    programStartDate: wallClock(coaching.startedDaysAgo),
    clientType: coaching.clientType,
    goals: coaching.goals,
  };
  const typedDays = coaching.checkIns.filter(({ typedSteps }) => typedSteps).map(({ daysAgo }) => daysAgo);
  for (const { daysAgo, ...values } of coaching.days) {
    data.healthMetrics.push({ accountId: account.id, day: wallClock(daysAgo).slice(0, 10), values, stepsTyped: typedDays.includes(daysAgo) });
  }
  const place = (media: MediaSlug[] = [], contentType: string | null = null) => placePictures(data, account, media, contentType);
  const answer = (daysAgo: number, feedback: Pick<CoachFeedback, 'sourceId' | 'type' | 'note' | 'film' | 'pictures' | 'read'>) => {
    const answeredAt = past(Math.max(daysAgo, 0), '21:30').toISOString();
    addRecord(data.coachFeedbacks, account.id, { createdAt: answeredAt, updatedAt: answeredAt, status: 'checked', ...feedback });
  };

  const waiting = (count: number): PlacedPicture[] =>
    Array.from({ length: count }, (_, position) => ({ id: randomUUID(), position, uploadId: expectUpload(data, account.id).id }));

  for (const { week, daysAgo, tasks, pictures, ...note } of coaching.notes) {
    const content = { ...note, weekNumber: week, date: wallClock(daysAgo), pictures: place(pictures) };
    const { id: coachingNoteId } = addRecord(data.coachingNotes, account.id, content);
    for (const { exercise, notes, sent } of tasks) {
      const clip = `exercise-${exercise}`;
      const submission = sent ? { id: randomUUID(), notes: sent.notes, videos: place([clip], 'video/webm') } : null;
      addRecord(data.exerciseFormTasks, account.id, { coachingNoteId, exerciseId: exercise, notes, submission });
      if (!sent?.coachNote || !submission) continue;
      const feedback = { sourceId: submission.id, note: sent.coachNote, film: `${clip}-full`, read: sent.isRead ?? false };
      answer(daysAgo - 2, { type: 'EXERCISE_FORM_TASK_COMMENT', ...feedback });
    }
  }
  for (const { daysAgo, time, note, pictures, isStuck, coachNote, coachPictures, isRead = false } of coaching.journal) {
    const date = wallClock(daysAgo, time);
    const { id } = addRecord(data.foodJournals, account.id, { date, note, pictures: isStuck ? waiting(pictures.length) : place(pictures), updatedAt: date });
    if (!coachNote) continue;
    answer(daysAgo, { type: 'FOOD_JOURNAL_COMMENT', sourceId: id, note: coachNote, pictures: place(coachPictures), read: isRead });
  }
  for (const { daysAgo, diet, hunger, sleep, mood, note = null, pictures, bloated = [], asleep } of coaching.checkIns) {
    const date = wallClock(daysAgo, '21:00');
    addRecord(data.checkIns, account.id, {
      date,
      dietRating: diet,
      hungerRating: hunger,
      sleepRating: sleep,
      stressRating: mood,
      hadBloating: bloated.length > 0,
      bloatingValues: bloated,
      hadBowelMovement: true,
      isDiarrhea: false,
      sleepStartDate: asleep ? wallClock(daysAgo + 1, asleep.from) : null,
      sleepEndDate: asleep ? wallClock(daysAgo, asleep.to) : null,
      note,
      // Their places tell the order, not the list.
      pictures: place(pictures).reverse(),
      updatedAt: date,
    });
  }
}

const EVENINGS = ['18:40', '19:05', '18:52', '07:10', '12:35'];

/** Every workout of the weeks on its day; the last day of the last week lies `endedDaysAgo`. */
const workoutsOfWeeks = (program: Program, { weeks, endedDaysAgo }: { weeks: number; endedDaysAgo: number }): PastWorkout[] =>
  program.weeks.slice(0, weeks).flatMap((days, week) =>
    days.flatMap((workout, day): PastWorkout[] => {
      if (workout === 'REST') return [];
      const count = week * days.length + day;
      return [{
        workout,
        daysAgo: endedDaysAgo + weeks * days.length - 1 - count,
        time: EVENINGS[count % EVENINGS.length],
        minutes: shownDuration(findWorkout(workout)) + (count % 3) - 1,
        programDay: { program: program.slug, week, day },
        // She doesn't always say how it was.
        ...(count % 4 !== 3 && { survey: { exertion: ([-1, 0, 1] as const)[count % 3], rating: ([4, 5, 3] as const)[count % 3] } }),
      }];
    }),
  );

/** She joined the present challenge and did the workouts of its first days, each at a quarter past seven in Taipei. */
function joinChallenge(data: Data, account: Account, seeded: SeededAccount, days: number) {
  const challenge = currentChallenge(data);
  if (!challenge) return;
  data.joinedPrograms.push({ accountId: account.id, programId: challenge.slug, createdAt: challenge.startDate });
  challenge.weeks[0].slice(0, days).forEach((workout, day) => {
    if (workout === 'REST') return;
    const date = new Date(new Date(challenge.startDate).getTime() + day * DAY + 7.25 * 60 * 60 * 1000);
    addWorkout(data, account, seeded, { workout, daysAgo: 0, time: '', minutes: shownDuration(findWorkout(workout)) }, date);
  });
}

function addPast(data: Data, account: Account, seeded: SeededAccount) {
  const program = seeded.activeProgram && findProgram({ data, account }, seeded.activeProgram);
  if (program) startProgram(data, account.id, program);
  for (const finished of seeded.finishedWeeks ?? []) {
    for (const workout of workoutsOfWeeks(findProgram({ data, account }, finished.program), finished)) addWorkout(data, account, seeded, workout);
  }
  for (const workout of seeded.workouts ?? []) addWorkout(data, account, seeded, workout);
  for (const { program: slug, endedDaysAgo } of seeded.finishedWeeks ?? []) {
    if (completionPercentage(data, account.id, findProgram({ data, account }, slug)) < 100) continue;
    data.programCompletions.push({ accountId: account.id, programId: slug, createdAt: past(endedDaysAgo).toISOString() });
  }
  if (seeded.challengeDays !== undefined) joinChallenge(data, account, seeded, seeded.challengeDays);

  const { workouts = [], articles = [], recipes = [] } = seeded.favourites ?? {};
  const favourites = [
    ...workouts.map((itemId) => ({ kind: 'workout' as const, itemId })),
    ...articles.map((itemId) => ({ kind: 'article' as const, itemId })),
    ...recipes.map((itemId) => ({ kind: 'recipe' as const, itemId })),
  ];
  favourites.forEach((favourite, index) => {
    const createdAt = new Date(Date.now() - (favourites.length - index) * 60 * 1000).toISOString();
    data.favourites.push({ accountId: account.id, createdAt, ...favourite });
  });

  for (const { daysAgo, weight = null, waistline = null, period = false, notes = null, pictures = [] } of seeded.measurements ?? []) {
    const date = wallClock(daysAgo);
    addRecord(data.measurements, account.id, { date, weight, waistline, period, notes, pictures: placePictures(data, account, pictures), updatedAt: date });
  }
  for (const { daysAgo, time, image } of seeded.progressPictures ?? []) {
    const upload = expectUpload(data, account.id, { status: 'PROCESSED', sample: image });
    addRecord(data.progressPictures, account.id, { uploadId: upload.id, date: past(daysAgo, time).toISOString() });
  }
  for (const { daysAgo, images } of seeded.collages ?? []) {
    const upload = expectUpload(data, account.id, { status: 'PROCESSED', sample: images.join('+'), contentType: 'image/svg+xml' });
    addRecord(data.collages, account.id, { uploadId: upload.id, createdAt: past(daysAgo).toISOString() });
  }
  if (seeded.coaching) addCoaching(data, account, seeded.coaching);
}

/** What the backend knows on its first day. */
export async function seed(): Promise<Data> {
  const now = new Date().toISOString();
  const passwordHash = await hashPassword(developmentPassword);
  const data: Data = {
    seededAt: now,
    seededFrom: fingerprint(JSON.stringify([accounts, programs])),
    challengeSeasons: firstSeasons(),
    challengesPaused: false,
    chatSecret: newToken(),
    accounts: accounts.map((account) =>
      newAccount({
        email: account.email,
        firstName: account.firstName,
        lastName: account.lastName ?? null,
        birthDate: account.birthDate ? new Date(account.birthDate).toISOString() : null,
        role: account.role ?? 'USER',
        methods: [...account.methods],
        passwordHash: account.methods.includes('EMAIL') ? passwordHash : null,
        pinCode: account.pinCode ?? null,
        portrait: account.portrait ?? null,
        coachDetails: account.coachDetails ?? null,
        activeProgramId: account.activeProgram ?? null,
        onboardingMatchingAnswers: account.onboardingAnswers ? JSON.stringify(account.onboardingAnswers) : null,
        shouldDisplayOnboarding: account.shouldDisplayOnboarding ?? false,
        registrationSource: account.registrationSource ?? 'app',
        webFunnelAnalytics: account.webFunnelAnalytics ? JSON.stringify(account.webFunnelAnalytics) : null,
        createdAt: new Date(Date.now() - account.createdDaysAgo * DAY).toISOString(),
        settings: { locale: account.locale, unitSystem: 'METRIC', measurementUnits: 'METRIC', profilePictureUsageAllowed: account.profilePictureUsageAllowed ?? null },
      }),
    ),
    sessions: [],
    mailTokens: [],
    pushTokens: [],
    favourites: [],
    workoutHistories: [],
    restDayHistories: [],
    workoutSurveys: [],
    swappedExercises: [],
    programProgressions: [],
    weekProgressions: [],
    programCompletions: [],
    joinedPrograms: [],
    uploads: [],
    progressPictures: [],
    collages: [],
    measurements: [],
    healthMetrics: [],
    foodJournals: [],
    checkIns: [],
    coachingNotes: [],
    exerciseFormTasks: [],
    coachFeedbacks: [],
    banner: null,
    metadata: {},
    remoteConfig: {},
    featureFlags: { 'october-2024-coaching-dashboard': { defaultValue: true } },
  };
  accounts.forEach((seeded, index) => addPast(data, data.accounts[index], seeded));
  return data;
}
