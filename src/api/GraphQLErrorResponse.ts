export interface GraphQLErrorRecord {
  message?: string;
  extensions?: {
    code?: string;
    exception?: { name?: string; status?: number; response?: { knownLoginMethod?: string } };
    response?: { statusCode?: number };
  };
}

/** The backend answered an operation with errors. */
export class GraphQLErrorResponse extends Error {
  constructor(readonly data: GraphQLErrorRecord[]) {
    super(data.map(describe).join(', '));
    this.name = 'GraphQLErrorResponse';
  }

  matchesHTTPStatus(status: number): boolean {
    return this.data.some(({ extensions }) => extensions?.exception?.status === status);
  }
}

function describe({ extensions, message }: GraphQLErrorRecord): string {
  const { code = '', exception } = extensions ?? {};
  const status = exception?.status ? `(${exception.status})` : '';
  return `${code} ${exception?.name ?? ''}${status}${message ?? ''}\n`;
}
