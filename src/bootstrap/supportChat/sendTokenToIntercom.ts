import { supportChat } from '@/platform/supportChat';
import { useProfileStore } from '@/store/modules/userProfile';
import { captureException } from '@/utils/analytics';
import { firebaseMessagingManager } from '@/utils/firebase';
import { isIOS } from '@/utils/os';

/** Lets the support team's answers arrive as push messages. */
export async function sendTokenToIntercom(): Promise<void> {
  const pushToken = await (isIOS ? firebaseMessagingManager.getAPNSToken() : firebaseMessagingManager.getToken());
  if (!pushToken) {
    captureException(`The token is empty pushToken: ${pushToken}`, 'sending_token_to_intercom');
    return;
  }
  if (useProfileStore.getState().id) await supportChat.sendPushToken(pushToken);
}
