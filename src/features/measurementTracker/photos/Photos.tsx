import { MeasurementTrackerPhotos } from './MeasurementTrackerPhotos';
import { MeasurementTrackerPhotosProvider } from './MeasurementTrackerPhotosProvider';

/** The pictures of a measurement entry, one a pose. */
export const Photos = () => (
  <MeasurementTrackerPhotosProvider>
    <MeasurementTrackerPhotos />
  </MeasurementTrackerPhotosProvider>
);
