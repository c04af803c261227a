import { Platform } from 'react-native';

/** Where a debug build finds the local backend: an Android emulator reaches its host machine at an address of its own. */
export const developmentServer: string = Platform.OS === 'ios' ? 'http://localhost:3000' : 'http://10.0.2.2:3000';
