import { type GraphQLErrorRecord, GraphQLErrorResponse } from './GraphQLErrorResponse';

export interface Envelope<Data = unknown> {
  data?: Data;
  errors?: GraphQLErrorRecord[];
}

/** A refused operation is a failure, whatever part of its data came along. */
export function readEnvelope<Data>(envelope: Envelope<Data>): Envelope<Data> {
  if (envelope?.errors?.length) throw new GraphQLErrorResponse(envelope.errors);
  return envelope;
}
