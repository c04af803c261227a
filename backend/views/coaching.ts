import type { Context } from '../graphql/context';
import { dayOf } from '../days';
import { findExercise } from '../library';
import type { CheckIn, CoachingNote, ExerciseFormTask, FoodJournal } from '../records';
import { uploadView, video } from './media';
import { exerciseView } from './workouts';

/**
 * The coach's answer to a food journal or to a member's films of an exercise. The app expects the coach's own films on an outside
 * video host, so their URLs are share links.
 */
function feedbackView(context: Context, sourceId: string) {
  const feedback = context.data.coachFeedbacks.find((candidate) => candidate.sourceId === sourceId);
  if (!feedback) return null;
  const film = feedback.film && video(context, feedback.film);
  return {
    ...feedback,
    pictures:
      feedback.pictures?.map(({ id, position, uploadId }) => ({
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

export function foodJournalView(context: Context, journal: FoodJournal) {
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

export const checkInView = (context: Context, checkIn: CheckIn) => ({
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

export const taskView = (context: Context, task: ExerciseFormTask) => ({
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

export const noteView = (context: Context, note: CoachingNote): object => ({
  ...note,
  weeklyVideoUrl: note.film ? `${context.origin}/share/${note.film}` : null,
  pictures:
    note.pictures?.map(({ position, uploadId }) => ({
      date: note.date,
      picturePosition: position,
      picture: uploadView(context, uploadId),
    })) ?? [],
  exerciseFormTasks: () =>
    context.data.exerciseFormTasks
      .filter(({ coachingNoteId }) => coachingNoteId === note.id)
      .map((task) => taskView(context, task)),
});
