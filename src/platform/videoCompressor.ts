export interface CompressionSettings {
  /** Bits per second. */
  bitrate: number;
  /** The longer side, in pixels. */
  maxSize: number;
}

/** Writes a smaller MP4 copy of a local film and answers its path. */
export type CompressVideo = (path: string, settings: CompressionSettings) => Promise<string>;

export const compressVideo: CompressVideo = (path, settings) => {
  // Its native part is looked up as soon as the package loads.
  const { Video } = require('react-native-compressor') as typeof import('react-native-compressor');
  return Video.compress(path, { compressionMethod: 'manual', ...settings });
};
