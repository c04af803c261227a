/** Where the Chinese voice comes from; `src/static/sounds/CREDITS.md` says more. */
export const VOICE_SOURCE = {
  author: { name: 'Chu Lo (羅竺) & ChionMeilin', url: 'http://hyperrate.com/thread.php?tid=30325#30325' },
  site: { name: 'gcin-voice', url: 'http://hyperrate.com/thread.php?tid=30325#30325' },
  licence: { name: 'CC BY 3.0', url: 'https://creativecommons.org/licenses/by/3.0/' },
};

const GOOGLE_FONTS = 'https://fonts.google.com/specimen/';

export const FONTS = [
  { name: 'Work Sans', author: 'Wei Huang', authorUrl: 'https://github.com/weiweihuanghuang/Work-Sans', page: 'Work+Sans' },
  { name: 'Open Sans', author: 'Steve Matteson', authorUrl: 'https://github.com/googlefonts/opensans', page: 'Open+Sans' },
  { name: 'Kalam', author: 'Indian Type Foundry', authorUrl: 'https://www.indiantypefoundry.com/', page: 'Kalam' },
].map(({ page, ...font }) => ({ ...font, site: 'Google Fonts', siteUrl: GOOGLE_FONTS + page }));

export const LIBRARIES = [
  { library: 'React Native', url: 'https://reactnative.dev' },
  { library: 'Expo', url: 'https://expo.dev' },
];
