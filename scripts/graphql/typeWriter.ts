import {
  getNamedType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  isObjectType,
  Kind,
  type FragmentDefinitionNode,
  type GraphQLInputType,
  type GraphQLNamedType,
  type GraphQLObjectType,
  type GraphQLOutputType,
  type GraphQLSchema,
  type SelectionSetNode,
} from 'graphql';

/** The TypeScript type of each scalar, as it is sent and as it is received. */
export type ScalarTypes = Record<string, { input: string; output: string }>;

/** Writes GraphQL types and selections as TypeScript, for the generated code that the app's requests use. */
export class TypeWriter {
  constructor(
    private readonly scalars: ScalarTypes,
    private readonly fragments: Map<string, FragmentDefinitionNode>,
  ) {}

  input(type: GraphQLInputType): string {
    if (isNonNullType(type)) return this.inputValue(type.ofType);
    return `${this.inputValue(type)} | null`;
  }

  private inputValue(type: GraphQLInputType): string {
    if (isListType(type)) return `Array<${this.input(type.ofType)}>`;
    return this.named(getNamedType(type), 'input');
  }

  inputMember(name: string, type: GraphQLInputType): string {
    return `  ${name}${isNonNullType(type) ? '' : '?'}: ${this.input(type)};`;
  }

  private named(type: GraphQLNamedType, direction: 'input' | 'output'): string {
    const scalar = this.scalars[type.name];
    if (scalar) return scalar[direction];
    if (isEnumType(type) || isInputObjectType(type)) return type.name;
    throw new Error(`The scalar ${type.name} has no TypeScript type: add it to "scalars" in codegen.ts.`);
  }

  objectType(schema: GraphQLSchema, name: string): GraphQLObjectType {
    const type = schema.getType(name);
    if (!isObjectType(type)) throw new Error(`${name} is no record of the schema.`);
    return type;
  }

  /**
   * Writes the type of a record with the fields that an operation selects. A record can have several selections: the operation
   * and its fragments may each select some of its fields.
   */
  selection(parent: GraphQLObjectType, selections: readonly SelectionSetNode[], indent = ''): string {
    const named = this.fragmentsToName(selections);
    // The fields to write out, each with the selections of its own record.
    const fields = new Map<string, SelectionSetNode[]>();
    const collect = ({ selections: nodes }: SelectionSetNode): void => {
      for (const node of nodes) {
        if (node.kind === Kind.FIELD) {
          const nested = fields.get(node.name.value) ?? [];
          fields.set(node.name.value, node.selectionSet ? [...nested, node.selectionSet] : nested);
        } else if (node.kind === Kind.FRAGMENT_SPREAD) {
          if (!named.includes(node.name.value)) collect(this.fragment(node.name.value).selectionSet);
        } else {
          throw new Error('Inline fragments are not supported: name the fragment.');
        }
      }
    };
    selections.forEach(collect);

    const members = [...fields].map(([name, nested]) => {
      if (name === '__typename') return `${indent}  __typename: '${parent.name}';`;
      const type = parent.getFields()[name].type;
      return `${indent}  ${name}: ${this.output(type, nested, indent + '  ')};`;
    });
    const record = members.length > 0 ? [`{\n${members.join('\n')}\n${indent}}`] : [];
    return [...named.map((name) => `${name}Fragment`), ...record].join(' & ');
  }

  private output(type: GraphQLOutputType, selections: SelectionSetNode[], indent: string): string {
    if (isNonNullType(type)) return this.outputValue(type.ofType, selections, indent);
    return `${this.outputValue(type, selections, indent)} | null`;
  }

  private outputValue(type: GraphQLOutputType, selections: SelectionSetNode[], indent: string): string {
    if (isListType(type)) return `Array<${this.output(type.ofType, selections, indent)}>`;
    const named = getNamedType(type);
    return isObjectType(named) ? this.selection(named, selections, indent) : this.named(named, 'output');
  }

  /**
   * Returns the fragments to which the generated type refers by name, as in `ArticleFieldsFragment & { … }`. The fields of the
   * others are written out.
   *
   * That is necessary if a fragment selects fields of a nested record, such as an article's authors, of which another fragment or
   * the operation selects fields, too. The type would be `Array<A> & Array<B>`, and TypeScript doesn't merge the items of such
   * lists.
   */
  private fragmentsToName(selections: readonly SelectionSetNode[]): string[] {
    const fragments = [...new Set(selections.flatMap(fragmentsIn))];
    const nestedRecords = [
      ...selections.map(nestedRecordsIn),
      ...fragments.map((fragment) => this.nestedRecordsOfFragment(fragment)),
    ];
    const isSelectedOnce = (record: string): boolean => nestedRecords.filter((records) => records.includes(record)).length === 1;
    return fragments.filter((fragment) => this.nestedRecordsOfFragment(fragment).every(isSelectedOnce));
  }

  /** Includes the nested records of the fragments that the fragment itself uses. */
  private nestedRecordsOfFragment(name: string): string[] {
    const { selectionSet } = this.fragment(name);
    const inFragments = fragmentsIn(selectionSet).flatMap((fragment) => this.nestedRecordsOfFragment(fragment));
    return [...nestedRecordsIn(selectionSet), ...inFragments];
  }

  private fragment(name: string): FragmentDefinitionNode {
    const fragment = this.fragments.get(name);
    if (!fragment) throw new Error(`There is no fragment ${name}.`);
    return fragment;
  }
}

/** Returns the names of the fields that are records themselves: those with a selection of their own. */
function nestedRecordsIn({ selections }: SelectionSetNode): string[] {
  return selections.flatMap((node) => (node.kind === Kind.FIELD && node.selectionSet ? [node.name.value] : []));
}

function fragmentsIn({ selections }: SelectionSetNode): string[] {
  return selections.flatMap((node) => (node.kind === Kind.FRAGMENT_SPREAD ? [node.name.value] : []));
}
