/** Lets the Chinese letters in a bold family be bold too, though the family has none of its own. */
export type EmboldenChinese = (boldFamilies: readonly string[]) => void;

/** The phone's system font follows the weight by itself. */
export const emboldenChinese: EmboldenChinese = () => {};
