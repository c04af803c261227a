import type { DeviceLanguages } from './locale';

export const deviceLanguages: DeviceLanguages = () => navigator.languages;
