import { DeletePushTokenDocument, UpsertPushTokenDocument } from '@/definitions/graphql/generated';
import { deviceInformation } from '@/platform/deviceInformation';
import { os } from '@/utils/os';
import { requestGraphQL } from './graphql';

/** Of the member who signed out last. */
let deletion: Promise<unknown> = Promise.resolve();

export async function upsertPushNotificationToken(pushToken: string): Promise<void> {
  // The backend knows the device alone: a late deletion would take the next member's token.
  await deletion;
  const deviceId = await deviceInformation.deviceId();
  await requestGraphQL(UpsertPushTokenDocument, {
    params: { deviceId, platform: os, pushToken },
  });
}

/** At sign-out the session is already gone from the device: the caller gives the token that it had. */
export async function deletePushNotificationToken(accessToken?: string): Promise<void> {
  const request = deviceInformation
    .deviceId()
    .then((deviceId) => requestGraphQL(DeletePushTokenDocument, { params: { deviceId } }, { accessToken, timeout: 25_000 }));
  deletion = request.catch(() => undefined);
  await request;
}
