/** A moment in the member's past, by her wall clock. */
export function past(daysAgo: number, time = '12:00'): Date {
  const [hours, minutes] = time.split(':').map(Number);
  const date = new Date();
  date.setDate(date.getDate() - daysAgo);
  date.setHours(hours, minutes, 0, 0);
  // What she did today lies behind her, whatever the hour.
  return daysAgo >= 0 && date.getTime() > Date.now() ? new Date() : date;
}

/** Days are stored as the member's wall clock written as UTC. */
export function wallClock(daysAgo: number, time?: string): string {
  const date = past(daysAgo, time);
  return new Date(date.getTime() - date.getTimezoneOffset() * 60 * 1000).toISOString();
}
