import type { Backend, Fault } from './backend';
import { addRecord } from './ownRecords';
import { type ChallengePhase, startSeason } from './programCatalogue';
import type { BannerState, FeatureFlag } from './records';

/** `after` lets that many calls through first: the second film of a submission can fail alone. */
type Times = { operation: string; times?: number; after?: number };

/** What a scenario or a developer may do to the backend, each at /dev/ and its name. `operation` is a GraphQL
 * operation's name such as "CreateWorkoutHistory", an upload's endpoint such as "progressPictures", or "signedUpload". */
export const developmentSwitches = (backend: Backend) => {
  const { database } = backend;
  const add = ({ operation, times = 1, after = 0 }: Times, fault: Omit<Fault, 'operation' | 'times' | 'after'>) => {
    backend.faults.push({ operation, times, after, ...fault });
  };

  return {
    /** The operation answers with an error of this status; with `httpStatus` the request itself fails. */
    failNext: (call: Times & NonNullable<Fault['failure']>) => {
      const { httpStatus, status, message } = call;
      add(call, { failure: { httpStatus, status, message } });
    },
    delayNext: (call: Times & { ms: number }) => add(call, { delayMs: call.ms }),
    /** "request": nothing is done. "answer": the work is done, but the app never hears of it. */
    dropNext: (call: Times & { lose: 'request' | 'answer' }) => add(call, { drop: call.lose }),
    clearFaults: () => {
      backend.faults = [];
    },

    /** Her coach asks to see how she does an exercise. */
    askForExerciseForm: ({ email, notes }: { email: string; notes: string }) => {
      const account = database.data.accounts.find((candidate) => candidate.email === email);
      if (!account) throw new Error(`Nobody is called ${email}.`);
      const task = { coachingNoteId: '', exerciseId: 'push-up', notes, submission: null };
      return addRecord(database.data.exerciseFormTasks, account.id, task);
    },
    /** Her coach answers what she sent for an exercise. */
    answerExerciseForm: ({ taskId, note }: { taskId: string; note: string }) => {
      const task = database.data.exerciseFormTasks.find(({ id }) => id === taskId);
      if (!task?.submission) throw new Error('She has sent nothing for this task.');
      const answer = {
        sourceId: task.submission.id,
        type: 'EXERCISE_FORM_TASK_COMMENT',
        status: 'checked',
        read: false,
      } as const;
      addRecord(database.data.coachFeedbacks, task.accountId, { ...answer, note, updatedAt: new Date().toISOString() });
    },

    /** The next request of every signed-in app has to refresh its session. */
    expireAccessTokens: () => {
      for (const session of database.data.sessions) session.accessExpiresAt = new Date(0).toISOString();
    },
    /** The refresh fails as well: everybody is signed out. */
    endSessions: () => {
      database.data.sessions = [];
    },

    outbox: () => backend.outbox,
    receivedRequests: ({ operation }: { operation?: string } = {}) =>
      backend.requests.filter((request) => !operation || request.operation === operation),
    serviceCalls: ({ service }: { service?: string } = {}) =>
      backend.serviceCalls.filter((call) => !service || call.service === service),

    /** Begins a season that is now in this phase, with ids of its own; "none" ends and announces nothing. */
    setChallenge: ({ phase, challenge }: { phase: ChallengePhase | 'none'; challenge?: string }) => {
      database.data.challengesPaused = phase === 'none';
      return phase === 'none' ? null : { id: startSeason(database.data, phase, challenge).slug };
    },

    /** The banner of the home screen: "plain" has neither link nor picture, "challenge" announces the challenge again. */
    setBanner: ({ kind }: { kind: BannerState['kind'] | 'challenge' }) => {
      database.data.banner = kind === 'challenge' ? null : { kind, since: new Date().toISOString() };
    },
    /** Replaces the editors' JSON texts, such as "explore-articles"; null takes one away. */
    setMetadata: (texts: Record<string, string | null>) => {
      Object.assign(database.data.metadata, texts);
    },

    /** Values not named stay; null takes one back. */
    setRemoteConfig: (values: Record<string, string | null>) => {
      const { data } = database;
      const merged = Object.entries({ ...data.remoteConfig, ...values });
      data.remoteConfig = Object.fromEntries(merged.filter((entry): entry is [string, string] => entry[1] !== null));
    },
    /** The phone's store offers this version. */
    setStoreVersion: ({ version }: { version: string }) => {
      database.data.storeVersion = version;
    },
    setFeatureFlags: (flags: Record<string, FeatureFlag>) => {
      Object.assign(database.data.featureFlags, flags);
    },

    /** Back to the first day. */
    reset: async () => {
      await database.reset();
      Object.assign(backend, { outbox: [], requests: [], serviceCalls: [], faults: [] });
    },
  };
};

export type DevelopmentSwitches = ReturnType<typeof developmentSwitches>;
