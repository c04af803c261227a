import { getPhoneLocale } from './languages';

/** Date and time on one line, parted by one space: 2024/03/05 12:30 for "zh-TW". */
export function convertTimeDisplay(date: Date, locale: string, options?: Intl.DateTimeFormatOptions): string {
  return (
    new Intl.DateTimeFormat(getPhoneLocale(locale), {
      year: 'numeric',
      month: '2-digit',
      day: '2-digit',
      hour: '2-digit',
      minute: '2-digit',
      hourCycle: 'h23',
      ...options,
    })
      .format(date)
      // Some locales part the two with a comma, some with a space of another width.
      .replace(/,\s*|\s+/g, ' ')
      .trim()
  );
}
