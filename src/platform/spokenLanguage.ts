/** Tells the screen reader in which language the app's texts are. */
export type SetSpokenLanguage = (locale: string) => void;

/** Phones read each text in the language of its letters. */
export const setSpokenLanguage: SetSpokenLanguage = () => undefined;
