import { captureException } from '@/utils/analytics';
import { openLineContact } from '@/utils/externalLinks';

/** Opens the page on which the member adds her coach as a contact, in the messaging app if it is installed. */
export async function openLineUrl(lineId: string): Promise<void> {
  try {
    await openLineContact(lineId);
  } catch (error) {
    captureException(error, 'open-line-url');
  }
}
