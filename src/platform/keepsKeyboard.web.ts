/** In a browser the field would lose its focus, and perhaps the button with it, before the press has ended. */
export const keepsKeyboard = { onMouseDown: (event: Event) => event.preventDefault() };
