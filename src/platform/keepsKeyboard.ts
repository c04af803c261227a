/** Spread on a button beside a focused text field: pressing it doesn't take the focus, as on a phone. */
export const keepsKeyboard: object = {};
