/** Delays of entrance animations, in milliseconds after their screen has been mounted. */
export const APPEARANCE_DELAYS = {
  views: {
    settings: { titleApparition: 800, backgroundTopApparition: 200, backgroundGearApparition: 300 },
    credits: { creditApparition: 500 },
    registration: { facebook: 120 },
    progressPictures: { picturesTabAppartition: 200, collagesTabApparition: 350 },
  },
};
