import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { createContext, useContext, useState, type ReactNode } from 'react';

import type { RootStackParamList } from '@/navigation/routeParams';
import type { PictureFile } from '@/utils/images';
import { getMeasurementPhotosInfo, type MeasurementPhotoInfo } from '../measurementPoses';

/** The place of one pose. */
export interface MeasurementPhotoItem extends MeasurementPhotoInfo {
  /** Null or empty without a picture. */
  uri: string | null;
  position: number;
}

interface MeasurementPhotosValue {
  images: MeasurementPhotoItem[];
  onChange: (picture: PictureFile, position: number) => void;
  handleClose: () => void;
  handleSave: () => void;
}

const MeasurementPhotosContext = createContext({} as MeasurementPhotosValue);

export const useMeasurementPhotos = () => useContext(MeasurementPhotosContext);

/** Keeps what she chooses until she saves: the entry's editor is told then, and sends the pictures with the entry. */
export function MeasurementTrackerPhotosProvider({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const { initialValues = [], onSaveChangedImages } =
    useRoute<RouteProp<RootStackParamList, 'MeasurementTrackerPhotos'>>().params;
  const [changes, setChanges] = useState<Record<number, PictureFile>>({});

  const value: MeasurementPhotosValue = {
    images: getMeasurementPhotosInfo().map((info, position) => ({
      ...info,
      position,
      // The empty path of a removed picture counts too.
      uri: changes[position]?.path ?? (initialValues[position] || null),
    })),
    onChange: (picture, position) => setChanges((earlier) => ({ ...earlier, [position]: picture })),
    handleClose: () => navigation.goBack(),
    handleSave: () => {
      // Numbers are kept in their order.
      onSaveChangedImages(Object.entries(changes).map(([position, image]) => ({ image, position: Number(position) })));
      navigation.goBack();
    },
  };
  return <MeasurementPhotosContext value={value}>{children}</MeasurementPhotosContext>;
}
