import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { I18n } from '@/localisation/I18n';
import { LearnMore } from './LearnMore';
import { useProfileMeasurementTrackerFooter } from './useProfileMeasurementTrackerFooter';

export function BodyMeasurementFooter() {
  const { hasAnyEntry, handleAddButtonPress, handleSeeAllEntriesButtonPress, handlePressLearnMore } =
    useProfileMeasurementTrackerFooter();
  return (
    <>
      <Button containerStyle={styles.add} onPress={handleAddButtonPress}>
        {I18n.t('profile.measurementTracker.addEntry')}
      </Button>
      {hasAnyEntry ? (
        <Button type="primaryOutlined" containerStyle={styles.seeAll} onPress={handleSeeAllEntriesButtonPress}>
          {I18n.t('profile.measurementTracker.seeAllEntries')}
        </Button>
      ) : null}
      {hasAnyEntry === false ? <LearnMore onPress={handlePressLearnMore} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  add: { marginTop: 29 },
  seeAll: { marginTop: 10 },
});
