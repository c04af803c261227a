import type { AddDeveloperMenuItem } from './developerMenu';

/** A browser's own developer tools take this place. */
export const addDeveloperMenuItem: AddDeveloperMenuItem = () => undefined;
