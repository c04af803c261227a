/** The local backend also serves the page. */
export const developmentServer: string = window.location.origin;
