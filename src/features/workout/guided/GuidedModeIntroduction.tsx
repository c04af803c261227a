/** The place of the guided mode's tutorial and tooltip: mounted with every started workout, each decides when to show. */
export const GuidedModeIntroduction = () => null;
