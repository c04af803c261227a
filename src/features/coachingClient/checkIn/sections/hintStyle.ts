/** Of a small line under a field. */
export const hintStyle = { marginTop: 8, color: '#858AA0' };
