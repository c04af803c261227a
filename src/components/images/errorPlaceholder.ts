/** Shown in place of a picture that failed to load. */
export const ERROR_PLACEHOLDER_SOURCE: number = require('@/static/placeholders/error.jpg');
