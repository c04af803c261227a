import type { NativeDriver } from './nativeDriver';

/** A browser page has one thread, and asking for another logs a warning. */
export const nativeDriver: NativeDriver = { useNativeDriver: false, isInteraction: false };
