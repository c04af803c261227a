import type { CodegenConfig } from '@graphql-codegen/cli';
import * as operationsPlugin from './scripts/graphql/operationsPlugin';

/** "EVEN_WEEK" becomes EvenWeek, "ready_to_eat" ReadyToEat, "createdAt" CreatedAt; "AudioCue" stays. */
function enumMember(value: string): string {
  const isAllCapitals = value === value.toUpperCase();
  return value
    .split('_')
    .map((piece) => piece.charAt(0).toUpperCase() + (isAllCapitals ? piece.slice(1).toLowerCase() : piece.slice(1)))
    .join('');
}

const pluginConfig: operationsPlugin.OperationsPluginConfig = {
  helpers: './operationHooks',
  enumMember,
  scalars: {
    ID: { input: 'string', output: 'string' },
    String: { input: 'string', output: 'string' },
    Boolean: { input: 'boolean', output: 'boolean' },
    Int: { input: 'number', output: 'number' },
    Float: { input: 'number', output: 'number' },
    DateTime: { input: 'Date | string', output: 'string' },
  },
};

const config: CodegenConfig = {
  schema: 'src/definitions/graphql/schema.graphql',
  documents: 'src/definitions/graphql/operations/*.graphql',
  pluginLoader: async () => operationsPlugin,
  generates: {
    'src/definitions/graphql/generated.ts': { plugins: ['operations'], config: pluginConfig },
  },
};

export default config;
