import { shuffleArray } from '@/utils/lists';
import { shouldFeaturedTrackBeFirst } from './hasMusicBeenPlayedBefore';
import { WORKOUT_MUSIC_PLAY_LIST } from './tracks';

export function getPlaylistInRandomOrder() {
  // The table itself is shuffled: each playlist starts from the order that the last one left.
  let list = [...shuffleArray(WORKOUT_MUSIC_PLAY_LIST)];
  if (shouldFeaturedTrackBeFirst()) {
    list = [...list.filter(({ isFeatured }) => isFeatured), ...list.filter(({ isFeatured }) => !isFeatured)];
  }
  return { list, sources: list.map(({ source }) => source) };
}
