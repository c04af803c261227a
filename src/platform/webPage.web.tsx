import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { WebPageProps } from './webPage';

const frameStyle = { width: '100%', height: '100%', border: 0 } as const;

export function WebPage({ address, title, onError, style }: WebPageProps) {
  const [isLoading, setIsLoading] = useState(true);
  if (!/^https?:\/\//i.test(address)) return null;
  return (
    <View style={[styles.page, style]}>
      <iframe
        src={address}
        title={title}
        allow="fullscreen; picture-in-picture 'none'"
        onLoad={() => setIsLoading(false)}
        onError={() => onError?.(new Error('The page didn’t load.'))}
        style={frameStyle}
      />
      {isLoading ? <ActivityIndicator style={styles.loading} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
