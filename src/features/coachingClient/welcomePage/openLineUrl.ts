import { captureException } from '@/utils/analytics';
import { openLineContact } from '@/utils/externalLinks';

/** Opens the conversation with her coach in the messaging app, or its page. */
export async function openLineUrl(lineId: string): Promise<void> {
  try {
    await openLineContact(lineId);
  } catch (error) {
    captureException(error, 'open-line-url');
  }
}
