import { BarePlayer } from '../player/bare/BarePlayer';

/** The player of the guided mode. */
export const WorkoutModal = () => <BarePlayer />;
