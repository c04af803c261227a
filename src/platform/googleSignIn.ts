import { GoogleSignin } from '@react-native-google-signin/google-signin';

export interface GoogleSignInAdapter {
  /** Fails on a phone without Google Play services. */
  prepare(webClientId: string): Promise<void>;
  /** Lets her choose an account, whichever she chose before, and answers its identity token. Closing the dialog fails. */
  chooseAccount(): Promise<string>;
}

export const googleSignIn: GoogleSignInAdapter = {
  async prepare(webClientId) {
    await GoogleSignin.hasPlayServices();
    GoogleSignin.configure({ webClientId });
  },
  async chooseAccount() {
    if (GoogleSignin.hasPreviousSignIn()) await GoogleSignin.signOut();
    const { data } = await GoogleSignin.signIn();
    if (!data?.idToken) throw new Error('Google gave no identity token.');
    return data.idToken;
  },
};
