import { setBackgroundColorAsync } from 'expo-system-ui';

/** The surface behind every screen: it shows while a screen turns, opens or closes. */
export const RootViewBackgroundColor = {
  /** Channels from 0 to 255, alpha from 0 to 1. */
  setBackground(red: number, green: number, blue: number, alpha: number) {
    // A colour that can't be set is no reason to disturb the member.
    void Promise.resolve(setBackgroundColorAsync(`rgba(${red}, ${green}, ${blue}, ${alpha})`)).catch(() => undefined);
  },
};
