/** The music of immersive workouts. */
interface WorkoutTrack {
  source: number;
  trackName: string;
  /** Comes first in the first workout with music on this phone. */
  isFeatured?: boolean;
}

export const WORKOUT_MUSIC_PLAY_LIST: WorkoutTrack[] = [
  {
    source: require('@/static/sounds/music/Veza_Studio-Concrete_Garden.mp3'),
    trackName: 'Veza Studio - Concrete Garden',
  },
  {
    source: require('@/static/sounds/music/Veza_Studio-First_Light.mp3'),
    trackName: 'Veza Studio - First Light',
  },
  {
    source: require('@/static/sounds/music/Veza_Studio-Golden_Hour.mp3'),
    trackName: 'Veza Studio - Golden Hour',
    isFeatured: true,
  },
  {
    source: require('@/static/sounds/music/Veza_Studio-Iron_Bloom.mp3'),
    trackName: 'Veza Studio - Iron Bloom',
  },
  {
    source: require('@/static/sounds/music/Veza_Studio-Neon_Tide.mp3'),
    trackName: 'Veza Studio - Neon Tide',
  },
  {
    source: require('@/static/sounds/music/Veza_Studio-Overpass.mp3'),
    trackName: 'Veza Studio - Overpass',
  },
  {
    source: require('@/static/sounds/music/Veza_Studio-Paper_Lanterns.mp3'),
    trackName: 'Veza Studio - Paper Lanterns',
  },
  {
    source: require('@/static/sounds/music/Veza_Studio-Pulse_Check.mp3'),
    trackName: 'Veza Studio - Pulse Check',
  },
  {
    source: require('@/static/sounds/music/Veza_Studio-Salt_and_Citrus.mp3'),
    trackName: 'Veza Studio - Salt and Citrus',
  },
  {
    source: require('@/static/sounds/music/Veza_Studio-Velvet_Floor.mp3'),
    trackName: 'Veza Studio - Velvet Floor',
  },
];
