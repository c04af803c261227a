/** The day's number stays: beyond the end of the month it runs on into the next, where `subMonths` would stop short. */
export const monthsBack = (date: Date, months: number) => new Date(new Date(date).setMonth(date.getMonth() - months));
