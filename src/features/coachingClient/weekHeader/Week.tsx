import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfWeek } from 'date-fns/startOfWeek';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { scaleIntoView } from '@/components/animations/intoView';
import { CONTAINER_SIZES, viewportWidth } from '@/components/theme/metrics';
import { I18n } from '@/localisation/I18n';
import { localizedFormat } from '@/utils/date';
import { useToday } from '@/utils/useToday';
import { Day } from './Day';
import { DOT_SIZE, GAP, useWeekContainerAnimation } from './useWeekContainerAnimation';

const WEEK_DAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const;

interface Props {
  date: Date;
  setDate: (date: Date) => void;
  daysWithDot: Date[];
}

/** Monday to Sunday of the date's week. */
export function Week({ date, setDate, daysWithDot }: Props) {
  const today = useToday();
  const { animatedStyle } = useWeekContainerAnimation(daysWithDot.length > 0);
  const monday = startOfWeek(date, { weekStartsOn: 1 });
  return (
    <Animated.View role="radiogroup" accessibilityLabel={I18n.t('global.selectDate')} style={[styles.row, animatedStyle]}>
      {WEEK_DAYS.map((name, index) => {
        const day = addDays(monday, index);
        return (
          <View key={name} style={styles.slot}>
            <Day
              day={I18n.t(`global.daysAbbreviated.${name}`)}
              fullDate={localizedFormat(day, 'PPPP')}
              isActive={isSameDay(day, date)}
              isFuture={day.getTime() > today}
              currentDay={isSameDay(day, today)}
              onPress={() => setDate(day)}
            />
            {daysWithDot.some((other) => isSameDay(other, day)) ? (
              <Animated.View testID="day-dot" style={[styles.dot, scaleIntoView({ scale: 0 })]} />
            ) : null}
          </View>
        );
      })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: viewportWidth,
    maxWidth: CONTAINER_SIZES.L,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  slot: { alignItems: 'center' },
  dot: { width: DOT_SIZE, height: DOT_SIZE, marginTop: GAP, borderRadius: DOT_SIZE / 2, backgroundColor: '#A78BFA' },
});
