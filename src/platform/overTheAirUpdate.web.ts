import type { OverTheAirUpdate } from './overTheAirUpdate';

/** A page always runs what it was served. */
export const overTheAirUpdate: OverTheAirUpdate = { id: null, channel: null, runtimeVersion: null };
