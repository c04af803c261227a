import { NotificationsMarkAsReadDocument } from '@/definitions/graphql/generated';
import { requestGraphQL } from './graphql';

/** By what they are about: food journal entries, or the submission of an exercise. */
export async function notificationsMarkAsRead(sourceIds: string[]): Promise<void> {
  await requestGraphQL(NotificationsMarkAsReadDocument, { params: { sourceIds } });
}
