import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePageFocus } from '@/components/header/usePageFocus';
import colors from '@/components/theme/colors';
import { logEvent } from '@/utils/analytics';
import { CornerDecoration } from '../CornerDecoration';
import { WeekPlanner } from './WeekPlanner';

/** Where she moves the workouts of her week to other days. */
export function WeekPlannerView() {
  usePageFocus();
  useFocusEffect(useCallback(() => void logEvent('week_planner_opened'), []));
  return (
    <View style={styles.screen}>
      <CornerDecoration />
      <WeekPlanner />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
