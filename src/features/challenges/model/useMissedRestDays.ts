import { useEffect, useEffectEvent, useRef } from 'react';

import { useCompleteRestDayMutation } from '@/definitions/graphql/generated';
import { type ChallengeProgram, getChallengeItems } from '../challengeDays';

interface Options {
  challenge?: ChallengeProgram;
  /** All is known, and she has reached the second day at least. */
  isDue: boolean;
  dayIndex: number | null;
  isRestDayDone: (restDayId: string) => boolean;
  onCompleted: () => void;
}

/** Rest days pass by themselves: those up to today are completed once, as the screen opens. */
export function useMissedRestDays({ challenge, isDue, dayIndex, isRestDayDone, onCompleted }: Options): void {
  const { mutateAsync: completeRestDay } = useCompleteRestDayMutation();
  const hasRun = useRef(false);
  const complete = useEffectEvent(async () => {
    const programWeekId = challenge?.weeks[0]?.programWeek.id;
    if (hasRun.current || dayIndex === null || !programWeekId) return;
    hasRun.current = true;
    const missed = getChallengeItems(challenge)
      .slice(0, dayIndex + 1)
      .flatMap(({ restDay, position }) => (restDay && !isRestDayDone(restDay.id) ? [{ restDayId: restDay.id, position }] : []));
    if (missed.length === 0) return;
    await Promise.all(missed.map((day) => completeRestDay({ input: { ...day, programWeekId } })));
    onCompleted();
  });
  useEffect(() => {
    // What fails now is completed at the next opening.
    if (isDue) complete().catch(() => undefined);
  }, [isDue]);
}
