import { useSendPictures } from '@/components/pictures/useSendPictures';
import type { PictureFile } from '@/utils/images';
import type { MeasurementHistory } from './measurementEntries';

/** By position; a missing one stays as it is, one without a path was removed. */
export type PictureSlots = (PictureFile | null | undefined)[];

/** An entry is written first, its picture files follow in the background. */
export function useSendMeasurementPictures() {
  const send = useSendPictures();

  /** Answers the entry as it is to be shown: the phone has the new pictures before the backend does. */
  return (entry: MeasurementHistory, slots: PictureSlots): MeasurementHistory => {
    const fileOf = (position: number) => (slots[position]?.path ? slots[position] : undefined);
    void send(
      'measurement',
      entry.pictures.flatMap(({ measurementPosition, picture }) => {
        const file = fileOf(measurementPosition);
        return file ? { file, recordId: entry.id, userUploadId: picture.id } : [];
      }),
    );
    const pictures = entry.pictures.map((placed) => {
      const url = fileOf(placed.measurementPosition)?.path;
      return url ? { ...placed, picture: { ...placed.picture, url, thumbnailUrl: url } } : placed;
    });
    return { ...entry, pictures };
  };
}
