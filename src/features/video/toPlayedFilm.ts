import { isIOS } from '@/utils/os';

interface Film {
  url?: string | null;
  hls?: string | null;
  thumbnailUrl?: string | null;
}

/** A film as the backend knows it, for the route "Video": iOS streams it in parts where it can. */
export const toPlayedFilm = (film?: Film | null) => ({
  source: { uri: (isIOS && film?.hls) || film?.url || '' },
  thumbnail: film?.thumbnailUrl ?? undefined,
});
