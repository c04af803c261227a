export type UncaughtErrorHandler = (error: unknown, isFatal?: boolean) => unknown;

/** Puts a handler in place of the present one, which it receives. */
export type WrapUncaughtErrorHandler = (wrap: (previous: UncaughtErrorHandler) => UncaughtErrorHandler) => void;

interface ErrorUtilities {
  getGlobalHandler?: () => UncaughtErrorHandler;
  setGlobalHandler(handler: UncaughtErrorHandler): void;
  _globalHandler?: UncaughtErrorHandler;
}

export const wrapUncaughtErrorHandler: WrapUncaughtErrorHandler = (wrap) => {
  const utilities = (globalThis as unknown as { ErrorUtils: ErrorUtilities }).ErrorUtils;
  const present = utilities.getGlobalHandler?.() ?? utilities._globalHandler ?? (() => undefined);
  utilities.setGlobalHandler(wrap(present));
};
