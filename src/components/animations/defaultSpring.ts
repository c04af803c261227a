/** The spring of most hand-made animations. */
export const defaultSpringParameters = { mass: 1, damping: 20, stiffness: 200 };
