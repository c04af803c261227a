import { partOf, read, record, text } from '@/platform/schema';
import { useProfileStore } from '@/store/modules/userProfile';

interface WebFunnelAnalytics {
  /** The programme that she chose on the web. */
  utm_program?: string;
}

const analytics = record.chain(partOf<WebFunnelAnalytics>({ utm_program: text }));

/** Null when there is no record, or none that can be read. */
export function readWebFunnelAnalytics(json: string | null): WebFunnelAnalytics | null {
  if (!json) return null;
  try {
    return read(analytics, JSON.parse(json)) ?? null;
  } catch {
    return null;
  }
}

/** What a member who signed up on the web told there. */
export const useWebFunnelAnalytics = () => readWebFunnelAnalytics(useProfileStore((state) => state.webFunnelAnalytics));
