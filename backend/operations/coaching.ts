import { randomUUID } from 'node:crypto';

import type {
  CreateCoachingClientDailySurveyInputDto,
  CreateExerciseFormSubmissionInputDto,
  CreateFoodJournalInput,
  DailySurveyPictureInput,
  FindManyExerciseFormTasksInputDto,
  FindQueryBaseType,
  FoodJournalsInput,
  PaginatedFoodJournalsInput,
  UpdateCoachingClientDailySurveyInputDto,
  UpdateFoodJournalInput,
  UpdateUserUploadStatusInputDto,
  UpsertUserHealthMetricsDTO,
} from '../../src/definitions/graphql/generated';
import type { Context, MemberContext } from '../graphql/context';
import { isWithin, page, sorted } from '../graphql/lists';
import type { Arrived, Operations } from '../graphql/operations';
import { findExercise } from '../library';
import { addRecord, findOwn, ownedBy } from '../ownRecords';
import type { CheckIn, CoachingNote, ExerciseFormTask, FoodJournal, HealthMetrics, HealthValues, PlacedPicture } from '../records';
import { expectUpload, filmKey, removePictures } from '../uploads';
import { uploadView, video } from '../views/media';
import { exerciseView } from '../views/workouts';
import { dayOf, measurementView } from './pictures';

const DAY = 24 * 60 * 60 * 1000;
const NO_VALUES: HealthValues = { steps: null, calories: null, proteins: null, carbs: null, fats: null, water: null };

/** The coach's answer to a food journal or a submission. */
function feedbackView(context: Context, sourceId: string) {
  const feedback = context.data.coachFeedbacks.find((candidate) => candidate.sourceId === sourceId);
  if (!feedback) return null;
  const film = feedback.film && video(context, feedback.film);
  return {
    ...feedback,
    pictures: feedback.pictures?.map(({ id, position, uploadId }) => ({
      id,
      date: feedback.createdAt,
      coachingFeedbackId: feedback.id,
      pictureId: uploadId,
      picturePosition: position,
      picture: uploadView(context, uploadId),
    })) ?? [],
    videos: film ? [{ id: film.id, coachingFeedbackId: feedback.id, url: `${context.origin}/share/${film.id}` }] : [],
    notification: feedback.read ? null : { id: feedback.id, type: feedback.type },
  };
}

function foodJournalView(context: Context, journal: FoodJournal) {
  return {
    ...journal,
    userId: journal.accountId,
    pictures: journal.pictures.map(({ position, uploadId }) => ({
      date: journal.date,
      foodJournalId: journal.id,
      pictureId: uploadId,
      picturePosition: position,
      picture: uploadView(context, uploadId),
    })),
    coachFeedback: feedbackView(context, journal.id),
  };
}

type PictureChange = { position: number; pictureId?: string | null; localDeviceTempFilePath?: string | null };

/** The new list of pictures: the named ones stay, a local file gets a place, the rest is removed. */
function changedPictures({ backend, data, account }: MemberContext, stored: PlacedPicture[], wanted: PictureChange[]): PlacedPicture[] {
  const pictures = wanted.flatMap(({ position, pictureId, localDeviceTempFilePath }) => {
    const kept = stored.find(({ uploadId }) => uploadId === pictureId);
    if (kept) return [{ ...kept, position }];
    return localDeviceTempFilePath ? [{ id: randomUUID(), position, uploadId: expectUpload(data, account.id).id }] : [];
  });
  removePictures(backend, stored.filter(({ id }) => !pictures.some((picture) => picture.id === id)));
  return pictures;
}

const inListOrder = (pictures: Arrived<DailySurveyPictureInput>[]) => pictures.map((picture, position) => ({ ...picture, position }));

function foodJournals(context: MemberContext, minDate?: string | null, maxDate?: string | null) {
  return context.data.foodJournals
    .filter(ownedBy(context))
    .filter(({ date }) => isWithin(date, minDate, maxDate))
    .sort((a, b) => a.date.localeCompare(b.date));
}

const metricsOf = ({ data, account }: MemberContext, date: string): HealthMetrics | undefined =>
  data.healthMetrics.find(({ accountId, day }) => accountId === account.id && day === dayOf(date));

function writeMetrics(context: MemberContext, date: string, values: Partial<HealthValues>): HealthMetrics {
  const { account, data } = context;
  let metrics = metricsOf(context, date);
  if (!metrics) {
    metrics = { accountId: account.id, day: dayOf(date), values: { ...NO_VALUES }, stepsTyped: false };
    data.healthMetrics.push(metrics);
  }
  Object.assign(metrics.values, values);
  return metrics;
}

const goalsOf = ({ account }: MemberContext) => account.coaching?.goals ?? null;

function metricsView(context: MemberContext, date: string) {
  const metrics = metricsOf(context, date);
  return metrics ? { ...metrics.values, goals: goalsOf(context) } : null;
}

const checkInView = (context: Context, checkIn: CheckIn) => ({
  ...checkIn,
  userId: checkIn.accountId,
  bloatingItems: checkIn.bloatingValues.map((value) => ({ id: `${checkIn.id}.${value}`, dailySurveyId: checkIn.id, value })),
  pictures: checkIn.pictures.map(({ id, position, uploadId }) => ({
    id,
    surveyId: checkIn.id,
    pictureId: uploadId,
    position,
    upload: uploadView(context, uploadId),
  })),
  isStepsManually: context.data.healthMetrics.some(
    ({ accountId, day, stepsTyped }) => accountId === checkIn.accountId && day === dayOf(checkIn.date) && stepsTyped,
  ),
});

/** Steps and water that she typed go into the day's metrics. */
function writeTypedMetrics(context: MemberContext, date: string, steps?: number | null, water?: number | null) {
  if (steps != null) writeMetrics(context, date, { steps }).stepsTyped = true;
  if (water != null) writeMetrics(context, date, { water });
}

const taskView = (context: Context, task: ExerciseFormTask) => ({
  ...task,
  exercise: () => exerciseView(context, findExercise(task.exerciseId)),
  submission: task.submission && {
    ...task.submission,
    videos: task.submission.videos.map(({ id, position, uploadId }) => ({ id, position, video: uploadView(context, uploadId) })),
    coachFeedback: feedbackView(context, task.submission.id),
  },
  coachingNotes: () => {
    const note = context.data.coachingNotes.find(({ id }) => id === task.coachingNoteId);
    return note ? noteView(context, note) : null;
  },
});

const noteView = (context: Context, note: CoachingNote): object => ({
  ...note,
  weeklyVideoUrl: note.film ? `${context.origin}/share/${note.film}` : null,
  pictures: note.pictures?.map(({ position, uploadId }) => ({
    date: note.date,
    picturePosition: position,
    picture: uploadView(context, uploadId),
  })) ?? [],
  exerciseFormTasks: () =>
    context.data.exerciseFormTasks.filter(({ coachingNoteId }) => coachingNoteId === note.id).map((task) => taskView(context, task)),
});

const publishedNotes = (context: MemberContext) =>
  context.data.coachingNotes.filter(ownedBy(context)).sort((a, b) => b.date.localeCompare(a.date));

/** Midnight of the Monday before a date. */
function mondayOf(date: string): number {
  const day = new Date(`${dayOf(date)}T00:00:00.000Z`);
  return day.getTime() - ((day.getUTCDay() + 6) % 7) * DAY;
}

export const coachingOperations: Operations = {
  members: {
    coachingClientMetric({ date }: { date: string }, context) {
      const day = dayOf(date);
      const measurement = context.data.measurements.filter(ownedBy(context)).find((entry) => dayOf(entry.date) === day);
      return {
        userHealthGoals: goalsOf(context),
        userHealthMetrics: metricsView(context, date),
        measurementHistory: measurement ? measurementView(context, measurement) : null,
        foodJournals: foodJournals(context)
          .filter((journal) => dayOf(journal.date) === day)
          .map((journal) => foodJournalView(context, journal)),
      };
    },

    userHealthGoals: (_: object, context) => goalsOf(context),
    userHealthMetrics: ({ date }: { date: string }, context) => metricsView(context, date),

    weeklyUserHealthGoals({ date }: { date: string }, context) {
      const steps = goalsOf(context)?.steps ?? null;
      return Array.from({ length: 7 }, (_, day) => ({ date: new Date(mondayOf(date) + day * DAY).toISOString(), steps }));
    },

    upsertUserHealthMetrics({ input }: { input: Arrived<UpsertUserHealthMetricsDTO>[] }, context) {
      for (const { date, ...values } of input) writeMetrics(context, date, values);
      return { affectedRows: input.length };
    },

    latestPublishedCoachingNote(_: object, context) {
      const [latest] = publishedNotes(context);
      return latest ? noteView(context, latest) : null;
    },
    publishedCoachingNotes({ params }: { params: FindQueryBaseType }, context) {
      const { data, ...list } = page(publishedNotes(context), params);
      return { ...list, notes: data.map((note) => noteView(context, note)) };
    },
    coachingNote: ({ id }: { id: string }, context) =>
      noteView(context, findOwn(context, context.data.coachingNotes, id, 'coaching note')),

    findCoachingClientDailySurvey({ date }: { date: string }, context) {
      const checkIn = context.data.checkIns.filter(ownedBy(context)).find((entry) => dayOf(entry.date) === dayOf(date));
      return checkIn ? checkInView(context, checkIn) : null;
    },

    createCoachingClientDailySurvey({ input }: { input: Arrived<CreateCoachingClientDailySurveyInputDto> }, context) {
      const { steps, water, pictures, bloatingValues, ...answers } = input;
      writeTypedMetrics(context, input.date, steps, water);
      const unanswered = {
        dietRating: null,
        hungerRating: null,
        sleepRating: null,
        stressRating: null,
        hadBloating: null,
        hadBowelMovement: null,
        isDiarrhea: null,
        sleepStartDate: null,
        sleepEndDate: null,
        note: null,
      };
      const { data } = context;
      // A second check-in for a day replaces the first.
      const former = data.checkIns.filter(ownedBy(context)).filter(({ date }) => dayOf(date) === dayOf(input.date));
      data.checkIns = data.checkIns.filter((other) => !former.includes(other));
      removePictures(context.backend, former.flatMap((other) => other.pictures));
      const checkIn = addRecord<CheckIn>(data.checkIns, context.account.id, {
        ...unanswered,
        ...answers,
        bloatingValues: bloatingValues ?? [],
        pictures: changedPictures(context, [], inListOrder(pictures ?? [])),
        updatedAt: new Date().toISOString(),
      });
      return checkInView(context, checkIn);
    },

    updateCoachingClientDailySurvey({ input }: { input: Arrived<UpdateCoachingClientDailySurveyInputDto> }, context) {
      const { id, date, steps, water, pictures, bloatingValues, ...answers } = input;
      const checkIn = findOwn(context, context.data.checkIns, id, 'check-in');
      Object.assign(checkIn, answers, { date: date ?? checkIn.date, updatedAt: new Date().toISOString() });
      if (bloatingValues !== undefined) checkIn.bloatingValues = bloatingValues ?? [];
      if (pictures) checkIn.pictures = changedPictures(context, checkIn.pictures, inListOrder(pictures));
      writeTypedMetrics(context, checkIn.date, steps, water);
      return checkInView(context, checkIn);
    },

    foodJournal: ({ id }: { id: string }, context) =>
      foodJournalView(context, findOwn(context, context.data.foodJournals, id, 'food journal')),

    foodJournals: ({ input }: { input: Arrived<FoodJournalsInput> }, context) =>
      foodJournals(context, input.minDate, input.maxDate).map((journal) => foodJournalView(context, journal)),

    paginatedFoodJournals({ query }: { query: Arrived<PaginatedFoodJournalsInput> }, context) {
      const order = query.orderBy ? [{ property: 'date' as const, order: query.orderBy }] : null;
      const list = sorted(foodJournals(context, query.minDate, query.maxDate), order, { date: ({ date }) => date });
      return page(list.map((journal) => foodJournalView(context, journal)), query);
    },

    createFoodJournal({ foodJournal }: { foodJournal: Arrived<CreateFoodJournalInput> }, context) {
      const { date, note = null, pictures } = foodJournal;
      const journal = addRecord(context.data.foodJournals, context.account.id, {
        date,
        note,
        pictures: changedPictures(context, [], inListOrder(pictures ?? [])),
        updatedAt: new Date().toISOString(),
      });
      return foodJournalView(context, journal);
    },

    updateFoodJournal({ foodJournal }: { foodJournal: Arrived<UpdateFoodJournalInput> }, context) {
      const { id, date, note, pictures } = foodJournal;
      const journal = findOwn(context, context.data.foodJournals, id, 'food journal');
      if (date) journal.date = date;
      if (note !== undefined) journal.note = note;
      if (pictures) {
        const wanted = pictures.map(({ picturePosition, ...picture }) => ({ ...picture, position: picturePosition }));
        journal.pictures = changedPictures(context, journal.pictures, wanted);
      }
      journal.updatedAt = new Date().toISOString();
      return foodJournalView(context, journal);
    },

    deleteFoodJournal({ id }: { id: string }, context) {
      const journal = findOwn(context, context.data.foodJournals, id, 'food journal');
      const view = foodJournalView(context, journal);
      context.data.foodJournals = context.data.foodJournals.filter((other) => other !== journal);
      removePictures(context.backend, journal.pictures);
      return view;
    },

    /** The days of the week with comments that she has not read. */
    foodJournalNotificationsForWeek({ date }: { date: string }, context) {
      const monday = mondayOf(date);
      return Array.from({ length: 7 }, (_, day) => new Date(monday + day * DAY).toISOString()).flatMap((day) => {
        const ids = foodJournals(context).filter((journal) => dayOf(journal.date) === dayOf(day)).map(({ id }) => id);
        const unread = context.data.coachFeedbacks.filter(({ sourceId, read }) => ids.includes(sourceId) && !read);
        const isStale = unread.some(({ createdAt }) => Date.now() - new Date(createdAt).getTime() > 2 * DAY);
        return unread.length ? [{ date: day, count: unread.length, hasStaleNotifications: isStale }] : [];
      });
    },

    markAsRead({ params }: { params: { sourceIds: string[] } }, context) {
      const unread = context.data.coachFeedbacks
        .filter(ownedBy(context))
        .filter(({ sourceId, read }) => params.sourceIds.includes(sourceId) && !read);
      for (const feedback of unread) feedback.read = true;
      return { affectedRows: unread.length };
    },

    exerciseFormTask: ({ id }: { id: string }, context) =>
      taskView(context, findOwn(context, context.data.exerciseFormTasks, id, 'exercise-form task')),

    exerciseFormTasks({ input }: { input: FindManyExerciseFormTasksInputDto }, context) {
      const { exerciseId, hasSubmission } = input.filters ?? {};
      return context.data.exerciseFormTasks
        .filter(ownedBy(context))
        .filter((task) => !exerciseId || task.exerciseId === exerciseId)
        .filter((task) => hasSubmission == null || Boolean(task.submission) === hasSubmission)
        .map((task) => taskView(context, task));
    },

    /** Whoever has the address may put the file there: it carries a key of its own. */
    createExerciseFormSubmissionVideoUserUpload(_: object, { account, data, origin }) {
      const { id } = expectUpload(data, account.id);
      return { url: `${origin}/signed/${id}?signature=${filmKey(data, id, 'send')}`, key: id, userUploadId: id };
    },

    updateUserUploadStatus({ input }: { input: UpdateUserUploadStatusInputDto }, context) {
      findOwn(context, context.data.uploads, input.userUploadId, 'upload').status = input.status;
      return { success: true };
    },

    createExerciseFormSubmission({ input }: { input: CreateExerciseFormSubmissionInputDto }, context) {
      const { exerciseFormTaskId, notes = null, userUploadIds } = input;
      const task = findOwn(context, context.data.exerciseFormTasks, exerciseFormTaskId, 'exercise-form task');
      for (const id of userUploadIds) findOwn(context, context.data.uploads, id, 'upload');
      const videos = userUploadIds.map((uploadId, position) => ({ id: randomUUID(), position, uploadId }));
      task.submission = { id: randomUUID(), notes, videos };
      return { ...task.submission, videos: [] };
    },
  },
};
