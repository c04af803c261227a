import { DevSettings } from 'react-native';

/** Adds an entry to the menu that development builds open with a shake. */
export type AddDeveloperMenuItem = (title: string, action: () => void) => void;

export const addDeveloperMenuItem: AddDeveloperMenuItem = (title, action) => {
  DevSettings.addMenuItem(title, action);
};
