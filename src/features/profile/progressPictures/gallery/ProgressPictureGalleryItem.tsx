import { ProfileImage, type ProgressPictureRecord } from '../ProfileImage';
import { useProgressPictureDate } from '../useProgressPictureDate';

/** Its date can be changed in place. */
export function ProgressPictureGalleryItem({ progressPicture }: { progressPicture: ProgressPictureRecord }) {
  const { date = progressPicture.date, onPressEdit } = useProgressPictureDate({ type: 'pictures', image: progressPicture });
  return <ProfileImage picture={{ ...progressPicture, date }} type="pictures" onDatePress={onPressEdit} />;
}
