import {
  FindLatestPublishedCoachingNoteFullDocument,
  FindLatestPublishedCoachingNoteSummaryDocument,
} from '@/definitions/graphql/generated';
import { requestGraphQL } from './graphql';

export const findLatestPublishedCoachingNoteSummary = () => requestGraphQL(FindLatestPublishedCoachingNoteSummaryDocument);

export const findLatestPublishedCoachingNoteFull = () => requestGraphQL(FindLatestPublishedCoachingNoteFullDocument);
