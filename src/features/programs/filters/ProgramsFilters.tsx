import { StyleSheet, View } from 'react-native';

import { FilterSection, FilterSheet } from '@/components/filters/FilterSheet';
import { Option } from '@/components/filters/Option';
import { filterOptionStyles } from '@/components/filters/filterOptionStyles';
import { Icon } from '@/components/icons/Icon';
import { FadeInImage } from '@/components/images/FadeInImage';
import { useHasOpened } from '@/components/modals/useHasOpened';
import colors from '@/components/theme/colors';
import { isXLWidth } from '@/components/theme/metrics';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { ProgramLevel } from '@/definitions/graphql/generated';
import { getSortedEquipments } from '@/features/workout/workoutLabels';
import { I18n } from '@/localisation/I18n';
import { DurationOptions } from '../selection/programFilters';
import { Option as EquipmentOption } from './Option';
import { useProgramsFilters, type ProgramsFiltersProps } from './useProgramsFilters';

const LEVELS = [
  [ProgramLevel.Beginner, 'beginner'],
  [ProgramLevel.Intermediate, 'intermediate'],
  [ProgramLevel.Advanced, 'advanced'],
] as const;
const DURATIONS = Object.values(DurationOptions);

const iconColor = (isSelected: boolean) => (isSelected ? colors.white : colors.v2.black3);

/** Narrows the programme list by level, workout duration, equipment, goal and trainer. */
export function ProgramsFilters(props: ProgramsFiltersProps) {
  const ready = useHasOpened();
  const sheet = useProgramsFilters({ ...props, ready });
  const equipments = getSortedEquipments(sheet.equipments.data?.equipments.data.map((equipment) => ({ equipment })));

  return (
    <FilterSheet
      title={I18n.t('programSelection.filter.title')}
      // Until the sheet has opened, no request runs, so `isLoading()` is false. The missing data then shows the loader.
      isLoading={sheet.isLoading() || !sheet.equipments.data}
      isError={sheet.isError()}
      refetch={sheet.refetch}
      clearAllFilters={sheet.clearAllFilters}
      onPressConfirm={sheet.confirm}
      resultsCountProps={{
        resultsCount: sheet.resultsCount,
        isLoading: sheet.isResultsCountLoading,
        resultCountIcon: <Icon name="program" size={17} color={colors.v2.purple} />,
        resultCountLabelUnique: I18n.t('programSelection.filter.programCount.unique'),
        resultCountLabelMultiple: I18n.t('programSelection.filter.programCount.multiple'),
      }}
    >
      <FilterSection title={I18n.t('programSelection.filter.levelTitle')}>
        {LEVELS.map(([level, name]) => (
          <Option
            key={level}
            value={level}
            label={I18n.t(`programSelection.filter.level.${name}`)}
            isSelected={sheet.levels?.includes(level)}
            onPress={sheet.setLevelOption}
          />
        ))}
      </FilterSection>

      <FilterSection title={I18n.t('programSelection.filter.durationTitle')}>
        {DURATIONS.map((duration) => (
          <Option
            key={duration}
            value={duration}
            label={I18n.t(`programSelection.filter.duration.${duration}`)}
            isSelected={sheet.durations?.includes(duration)}
            onPress={sheet.setDurationOption}
          />
        ))}
      </FilterSection>

      {/* An `EquipmentOption` shows its picture above the name, an `Option` beside it. */}
      <FilterSection title={I18n.t('programSelection.filter.equipment')} wraps={isXLWidth}>
        <EquipmentOption
          value=""
          label={I18n.t('programSelection.filter.noEquipment')}
          isSelected={sheet.withoutEquipments}
          onPress={sheet.toggleWithoutEquipments}
          renderImage={() => (
            <View style={filterOptionStyles.iconContainer}>
              <Icon name="no-equipment" size={20} color={iconColor(sheet.withoutEquipments)} />
            </View>
          )}
        />
        {equipments.map(({ equipment: { id, image, translations } }) => {
          const isSelected = sheet.equipmentIds?.includes(id) ?? false;
          const uri = image?.thumbnailUrl;
          return (
            <EquipmentOption
              key={id}
              value={id}
              label={translations.name}
              isSelected={isSelected}
              onPress={sheet.setEquipmentOption}
              renderImage={
                uri
                  ? () => (
                      <View style={filterOptionStyles.iconContainer}>
                        <FadeInImage source={{ uri }} style={styles.equipmentPicture} />
                      </View>
                    )
                  : undefined
              }
            />
          );
        })}
      </FilterSection>

      <FilterSection title={I18n.t('programSelection.filter.goal')}>
        {sheet.objectives.data?.objectives.data.map(({ id, translations }) => (
          <Option
            key={id}
            value={id}
            label={translations.name}
            isSelected={sheet.objectiveIds?.includes(id)}
            onPress={sheet.setObjectiveOption}
          />
        ))}
      </FilterSection>

      <FilterSection title={I18n.t('programSelection.filter.trainer')}>
        {sheet.influencers.data?.influencers.data.map(({ id, firstName, influencerPortrait }) => (
          <Option
            key={id}
            value={id}
            label={firstName}
            isSelected={sheet.authorIds?.includes(id)}
            onPress={sheet.setAuthorOption}
            renderImage={() => (
              <View style={filterOptionStyles.roundImage}>
                {influencerPortrait?.thumbnailUrl ? (
                  <FadeInImage source={{ uri: influencerPortrait.thumbnailUrl }} style={commonStyles.absoluteFill} />
                ) : null}
              </View>
            )}
          />
        ))}
      </FilterSection>
    </FilterSheet>
  );
}

const styles = StyleSheet.create({ equipmentPicture: { width: 20, height: 20, borderRadius: 10, overflow: 'hidden' } });
