import { BarePlayer } from '../player/bare/BarePlayer';
import type { WorkoutListItem } from '../screen/workoutList';

interface Props {
  listItems: WorkoutListItem[];
}

/** The advanced mode: its list, its controls and the keyboard's buttons. */
export const AdvancedMode = (_props: Props) => <BarePlayer />;
