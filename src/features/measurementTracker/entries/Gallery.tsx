import { StyleSheet } from 'react-native';

import { isTablet } from '@/components/theme/metrics';
import { MeasurementEntriesList } from '../MeasurementEntriesList';
import { GalleryItem } from './GalleryItem';
import { getHeaderHeights } from './listMeasures';
import { useScrollAnimation } from './MeasurementEntriesScrollAnimation';

/** The entries as cards with their three pictures. */
export function Gallery() {
  const { galleryRef, scrollHandlers } = useScrollAnimation();
  return (
    <MeasurementEntriesList
      ref={galleryRef}
      onScroll={scrollHandlers.gallery}
      renderItem={({ item }) => <GalleryItem measurementHistory={item} />}
      contentContainerStyle={[styles.gallery, { paddingTop: getHeaderHeights().galleryTop }]}
    />
  );
}

const styles = StyleSheet.create({ gallery: { paddingLeft: isTablet ? 0 : 20, paddingRight: isTablet ? 0 : 30 } });
