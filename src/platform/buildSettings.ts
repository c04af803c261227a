import Constants from 'expo-constants';

/**
 * A setting of the environment in which this app was built; app.config.ts lists their names.
 * The bundler puts only such listed settings into the app, never the whole environment.
 */
export function getBuildSetting(name: string): string | undefined {
  const settings: Record<string, string | undefined> = Constants.expoConfig?.extra?.settings ?? {};
  return settings[name] || undefined;
}
