import { ProfileImage, type ProgressPictureRecord } from '../ProfileImage';
import { useProgressPictureDate } from '../useProgressPictureDate';

/** Tile of a progress picture. A press on its date opens the date picker. */
export function ProgressPictureGalleryItem({ progressPicture }: { progressPicture: ProgressPictureRecord }) {
  const { date = progressPicture.date, onPressEdit } = useProgressPictureDate({ type: 'pictures', image: progressPicture });
  return <ProfileImage picture={{ ...progressPicture, date }} type="pictures" onDatePress={onPressEdit} />;
}
