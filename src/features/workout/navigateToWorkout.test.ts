import { navigateToWorkout } from './navigateToWorkout';
import { doneSets, holdClock, openWorkout, play, seconds, session, setNamed, warmCircuits } from './session/testSession';

holdClock();

const dispatch = jest.fn();
const target = () => dispatch.mock.lastCall[0].payload;
const place = { programId: 'p', programWeekId: 'w', workoutPositionInWeek: 3 };

test('a workout of sets opens with its place in the programme, and ends the session before it', async () => {
  await openWorkout(warmCircuits);
  navigateToWorkout({ navigation: { dispatch }, workoutId: '1', workoutType: 'GENERIC', workoutOrigin: 'explore', ...place });
  expect(target()).toMatchObject({
    name: 'Workout',
    params: { workoutId: '1', workoutOrigin: 'explore', programId: 'p', programWeekId: 'w', weekItemPosition: 3 },
  });
  expect(session().workout).toBeNull();
});

test('a workout that lies open before its start stays as it is when a link opens it again', async () => {
  await openWorkout(warmCircuits);
  navigateToWorkout({ navigation: { dispatch }, workoutId: warmCircuits.id });
  expect(session().workout).not.toBeNull();
});

test('a link leads back to the workout that she is in the middle of, and another one puts it aside with all she did', async () => {
  await play(warmCircuits, { isWarmupWanted: false });
  session().completeCurrentSet();
  session().setSetHistory({ ...setNamed('A1'), history: { weight: 40 } });
  navigateToWorkout({ navigation: { dispatch }, workoutId: warmCircuits.id });
  expect([session().isStarted, target().params]).toEqual([true, undefined]);

  navigateToWorkout({ navigation: { dispatch }, workoutId: '1' });
  expect([session().isStarted, target().params.workoutId]).toEqual([false, '1']);
  await seconds(0.01);
  await openWorkout(warmCircuits);
  expect([doneSets(), setNamed('A1').history.weight]).toEqual(['A1', 40]);
});

test.each([{ workoutType: 'VIDEO' }, { workout: { type: 'RECOVERY' } }] as const)(
  'a video to follow opens in its own screen and leaves the session: %j',
  async (type) => {
    await openWorkout(warmCircuits);
    navigateToWorkout({ navigation: { dispatch }, workoutId: '1', ...type, ...place });
    expect(target()).toMatchObject({
      name: 'FollowAlongWorkoutOverview',
      params: { workoutId: '1', progressionParams: { programId: 'p', programWeekId: 'w', weekItemPosition: 3 } },
    });
    expect(session().workout).not.toBeNull();
  },
);
