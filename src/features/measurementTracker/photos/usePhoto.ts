import { useNavigation } from '@react-navigation/native';

import { useMeasurementPictureUpload } from '../useMeasurementPictureUpload';
import { type MeasurementPhotoItem, useMeasurementPhotos } from './MeasurementTrackerPhotosProvider';

/** What a press on a pose's picture does, or on its empty place. */
export function usePhoto({ position, title, placeholderImage }: MeasurementPhotoItem) {
  const navigation = useNavigation();
  const { images, onChange } = useMeasurementPhotos();
  return {
    handleOpenFullscreenPicture: () =>
      navigation.navigate('FullScreenPictures', { images, position, onChange, uploadType: 'measurementPictures' }),
    ...useMeasurementPictureUpload({ placeholderImage, title }, (picture) => onChange(picture, position)),
  };
}
