/** Thrown into work whose member has left: nothing of it may be shown, stored or sent any more. */
class SessionEnded extends Error {
  constructor() {
    super('The session of this work has ended.');
    this.name = 'SessionEnded';
  }
}

/** Thrown into a fetch that she has overtaken with a change: its answer is older than what she sees. */
class OutdatedAnswer extends Error {}

let signInsTried = 0;

/**
 * One sign-in, from the press of its button to its end; a guest has one too. Whoever works for a member takes
 * `currentSession()` when the work begins, and calls `check()` after every wait before touching anything.
 */
export class MemberSession {
  readonly turn = ++signInsTried;
  private revision = 0;
  private readonly changesUnderway = new Set<Promise<unknown>>();

  get isCurrent(): boolean {
    return current === this;
  }

  check(): void {
    if (!this.isCurrent) throw new SessionEnded();
  }

  /** She changed something on this phone: an answer that was asked for before must not undo it. */
  noteChange(): void {
    this.revision += 1;
  }

  /** A change on its way to the backend: until it has arrived, every answer may be without it. */
  async sendChange<Result>(send: () => Promise<Result>): Promise<Result> {
    this.noteChange();
    const change = send();
    this.changesUnderway.add(change);
    try {
      return await change;
    } finally {
      this.changesUnderway.delete(change);
    }
  }

  /** Fetches and applies, again and again until she has changed nothing meanwhile. `check` belongs after every wait. */
  async withLatest<Result>(fetchAndApply: (check: () => void) => Promise<Result>): Promise<Result> {
    for (;;) {
      while (this.changesUnderway.size > 0) await Promise.allSettled(this.changesUnderway);
      this.check();
      const { revision } = this;
      try {
        return await fetchAndApply(() => {
          this.check();
          if (this.revision !== revision) throw new OutdatedAnswer();
        });
      } catch (error) {
        if (!(error instanceof OutdatedAnswer)) throw error;
      }
    }
  }
}

let latestTurn = 0;
/** At the app's start: that of the member whose tokens the phone has kept, or a guest's. */
let current = new MemberSession();

export const currentSession = (): MemberSession => current;

/** Ends the one before. A sign-in that was tried earlier but is answered later comes to nothing. */
export function beginSession(session: MemberSession): void {
  if (session.turn < latestTurn) throw new SessionEnded();
  latestTurn = session.turn;
  current = session;
}

/** From here on nobody works for the member who was signed in. */
export function endSession(): void {
  current = new MemberSession();
}
