import { createElement, type ReactNode, useEffect, useState } from 'react';
import { DeviceEventEmitter, type DimensionsPayload } from 'react-native';

interface PhoneWindow {
  isThere: boolean;
  dimensions: DimensionsPayload;
}

/**
 * Replaces `react-native-safe-area-context` in the phone walk (`npm test -- phones`). Returns the package's own mock with one
 * change: as on a phone, the provider renders its content only once the window exists.
 */
export function safeArea(window: PhoneWindow) {
  const { default: imitation } = require('react-native-safe-area-context/jest/mock');

  function SafeAreaProvider(props: { children: ReactNode }) {
    const [isThere, setIsThere] = useState(window.isThere);
    useEffect(() => {
      setTimeout(() => {
        window.isThere = true;
        DeviceEventEmitter.emit('didUpdateDimensions', window.dimensions);
        setIsThere(true);
      }, 100);
    }, []);
    return isThere ? createElement(imitation.SafeAreaProvider, props) : null;
  }
  return { ...imitation, SafeAreaProvider };
}
