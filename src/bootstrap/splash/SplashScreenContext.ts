import { createContext, useContext } from 'react';

/** Outside the provider there is no splash to see. */
export const SplashScreenContext = createContext<{ isSplashScreenVisible?: boolean }>({});

export const useIsSplashScreenVisible = () => useContext(SplashScreenContext).isSplashScreenVisible ?? false;
