import type { Context, MemberContext } from './context';

/** Dates arrive as ISO 8601 texts, whatever the app handed in. */
export type Arrived<T> = T extends Date ? never : T extends object ? { [Key in keyof T]: Arrived<T[Key]> } : T;

type Answer<C> = (args: never, context: C) => unknown;

/** The answers to the schema's queries and mutations, by who may ask. */
export type Operations = {
  /** Before sign-in: a token that came along is not looked at. */
  guests?: Record<string, Answer<Context>>;
  /** Members and guests alike. */
  everybody?: Record<string, Answer<Context>>;
  members?: Record<string, Answer<MemberContext>>;
};
