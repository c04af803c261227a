import {
  DeletePushTokenDocument,
  NotificationsMarkAsReadDocument,
  UpsertPushTokenDocument,
} from '../definitions/graphql/generated';
import { deviceInformation } from '../platform/deviceInformation';
import { isIOS } from '../utils/os';
import { requestGraphQL } from './graphql';

export async function upsertPushNotificationToken(pushToken: string): Promise<void> {
  const deviceId = await deviceInformation.deviceId();
  await requestGraphQL(UpsertPushTokenDocument, {
    params: { deviceId, platform: isIOS ? 'ios' : 'android', pushToken },
  });
}

/** At sign-out the session is already gone from the device: the caller gives the token that it had. */
export async function deletePushNotificationToken(accessToken?: string): Promise<void> {
  const deviceId = await deviceInformation.deviceId();
  await requestGraphQL(DeletePushTokenDocument, { params: { deviceId } }, { accessToken });
}

export async function notificationsMarkAsRead(sourceIds: string[]): Promise<void> {
  await requestGraphQL(NotificationsMarkAsReadDocument, { params: { sourceIds } });
}
