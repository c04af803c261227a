import { Linking } from 'react-native';

export interface LinksAdapter {
  /** The link that launched the app. */
  launchLink(): Promise<string | null>;
  onLink(listener: (url: string) => void): () => void;
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
}

export const links: LinksAdapter = {
  launchLink: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  async open(url) {
    await Linking.openURL(url);
  },
  canOpen: (url) => Linking.canOpenURL(url),
};
