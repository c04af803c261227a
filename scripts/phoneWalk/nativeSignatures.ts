interface Parameter {
  name: string;
  /** As Kotlin or Swift writes it: `Double`, `[String]`, `AudioSource?`. */
  type: string;
}

/** What each function of an Expo module takes; one that several classes have stands there several times. */
export type Signatures = Map<string, Parameter[][]>;

/** Each finds a function's name and its parameters. */
const FUNCTIONS = [
  // Kotlin's `AsyncFunction("seekTo") { player: AudioPlayer, seekTime: Double ->`, Swift's `{ (player, seekTime: Double) in`.
  /Function.*?\("(\w+)".*?\{([^{}\n]*?)(?:->| in\b)/g,
  // Kotlin's `@JS suspend fun impactAsync(style: ImpactStyle)`, Swift's `@JS @MainActor func`.
  /@JS\b[^:{}]*?\bfunc? (\w+)\(([^)]*)\)/g,
];

/** They have commas of their own. */
function withoutTypeArguments(code: string): string {
  const shorter = code.replace(/<[^<>]*>/g, '');
  return shorter === code ? code : withoutTypeArguments(shorter);
}

function parametersIn(code: string): Parameter[] {
  const [, inParentheses = code] = /\((.*)\)/.exec(code) ?? [];
  return (
    withoutTypeArguments(inParentheses)
      .split(',')
      .filter((parameter) => parameter.trim())
      .map((parameter) => {
        const [name, type = ''] = parameter.split(/:(.*)/);
        return { name: name.trim(), type: type.trim() };
      })
      // Expo hands it over itself.
      .filter(({ type }) => type !== 'Promise')
  );
}

export function signaturesIn(code: string): Signatures {
  const signatures: Signatures = new Map();
  for (const [, name, parameters] of FUNCTIONS.flatMap((pattern) => [...code.matchAll(pattern)])) {
    signatures.set(name, [...(signatures.get(name) ?? []), parametersIn(parameters)]);
  }
  return signatures;
}

/** The simple types by what they are in JavaScript. Any other takes whatever isn't null. */
const KINDS = {
  string: ['String', 'URL', 'Uri', 'URI'],
  boolean: ['Bool', 'Boolean'],
  number: ['Int', 'Long', 'Float', 'Double'],
};

function takes({ type }: Parameter, value: unknown): boolean {
  if (value == null) return type === '' || type.includes('?');
  if (Number.isNaN(value)) return false;
  return Object.entries(KINDS).every(([kind, types]) => !types.includes(type.replace('?', '')) || typeof value === kind);
}

/** Why native code throws: it takes no null for a type without "?", nor another type, nor more than it asks for. */
export function refusalOf(signatures: Signatures, name: string, given: unknown[]): string | undefined {
  const declared = signatures.get(name);
  const fits = (parameters: Parameter[]) =>
    given.length <= parameters.length && parameters.every((parameter, index) => takes(parameter, given[index]));
  if (!declared || declared.some(fits)) return undefined;
  const wanted = declared.map((parameters) => parameters.map((one) => `${one.name}: ${one.type}`).join(', ')).join(' | ');
  return `Native ${name}(${wanted}) refuses (${given.map((value) => (value === null ? 'null' : typeof value)).join(', ')})`;
}
