import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CONTAINER_SIZES, viewportWidth } from '@/components/theme/metrics';
import type { WorkoutSurveyProps } from '../useWorkoutSurvey';
import { ExertionRating } from './ExertionRating';
import type { SurveyLayout } from './surveyLooks';
import { WorkoutRating } from './WorkoutRating';

interface Props extends Omit<WorkoutSurveyProps, 'onSave'> {
  header?: ReactNode;
  footer?: ReactNode;
  layout: SurveyLayout;
  style?: StyleProp<ViewStyle>;
}

/** The two questions of the survey, wherever they are asked. */
export function WorkoutSurveyLayoutComponent({ header, footer, layout, style, ...survey }: Props) {
  const { exertionRating, setExertionRating, workoutRating, setWorkoutRating } = survey;
  return (
    <View style={[styles.column, style]}>
      {header}
      <ExertionRating {...{ exertionRating, setExertionRating, layout }} />
      <WorkoutRating {...{ workoutRating, setWorkoutRating, layout }} />
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: Math.min(viewportWidth - 40, CONTAINER_SIZES.L), gap: 20, borderRadius: 24, overflow: 'hidden' },
});
