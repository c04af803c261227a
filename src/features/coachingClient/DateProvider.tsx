import { type RouteProp, useRoute } from '@react-navigation/native';
import { createContext, useContext, useState, type ComponentType, type ReactNode } from 'react';

import type { RootStackParamList } from '@/navigation/routeParams';
import { now } from '@/utils/clock';

interface DateValue {
  date: Date;
  setDate: (date: Date) => void;
}

const DateContext = createContext<DateValue | null>(null);

/** The day that a coaching screen shows. */
export function useDate(): DateValue {
  const value = useContext(DateContext);
  if (!value) throw new Error('useDate must be used within a DateProvider');
  return value;
}

/** Begins with `initialDate`, today when absent; a later one isn't followed. */
export function DateProvider({ initialDate, children }: { initialDate?: Date; children: ReactNode }) {
  const [date, setDate] = useState(() => initialDate ?? new Date(now()));
  return <DateContext value={{ date, setDate }}>{children}</DateContext>;
}

/** For a screen whose route can name the day to begin with. */
export function withDateContext<Props extends object>(ScreenOfDay: ComponentType<Props>) {
  return function WithDateContext(props: Props) {
    const { params } = useRoute<RouteProp<RootStackParamList, 'FoodJournal' | 'CheckIn'>>();
    return (
      <DateProvider initialDate={params?.date ? new Date(params.date) : undefined}>
        <ScreenOfDay {...props} />
      </DateProvider>
    );
  };
}
