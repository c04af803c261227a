/** In a browser a field with the focus can be written in. */
export const isKeyboardAway = () => false;
