import { requestGraphQL, type RequestOptions } from '../../../api/graphql';
import { GraphQLErrorResponse } from '../../../api/GraphQLErrorResponse';
import { queryClient } from '../../../api/queryClient';
import {
  CreateFoodJournalDocument,
  DeleteFoodJournalDocument,
  UpdateFoodJournalDocument,
  type CreateFoodJournalInput,
  type FoodJournalFieldsFragment,
  type UpdateFoodJournalInput,
} from '../../../definitions/graphql/generated';

/** The backend keeps `date` as her clock read it, written as if in UTC. */
export type FoodJournal = FoodJournalFieldsFragment;

export const createFoodJournal = async (
  foodJournal: CreateFoodJournalInput,
  options?: RequestOptions,
): Promise<FoodJournal> =>
  (await requestGraphQL(CreateFoodJournalDocument, { foodJournal }, options)).createFoodJournal;

export const updateFoodJournal = async (changes: UpdateFoodJournalInput): Promise<FoodJournal> =>
  (await requestGraphQL(UpdateFoodJournalDocument, { updateFoodJournalFoodJournal: changes })).updateFoodJournal;

export async function deleteFoodJournal(id: string): Promise<void> {
  try {
    await requestGraphQL(DeleteFoodJournalDocument, { id });
  } catch (error) {
    // Gone already: the answer to an earlier try was lost.
    if (!(error instanceof GraphQLErrorResponse && error.matchesHTTPStatus(404))) throw error;
  }
}

/** Lists that show fetch their entries anew. */
export const refreshFoodJournalLists = () =>
  queryClient.invalidateQueries({ queryKey: ['PaginatedFoodJournals.infinite'] });
