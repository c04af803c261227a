import type { CompressVideo } from './videoCompressor';

export const compressVideo: CompressVideo = async (path, { bitrate, maxSize }) => {
  const { ALL_FORMATS, BlobSource, BufferTarget, Conversion, Input, Mp4OutputFormat, Output } = await import('mediabunny');
  const input = new Input({ formats: ALL_FORMATS, source: new BlobSource(await (await fetch(path)).blob()) });
  const film = await input.getPrimaryVideoTrack();
  if (!film) throw new Error('This file holds no film.');
  const width = await film.getDisplayWidth();
  const height = await film.getDisplayHeight();
  const target = new BufferTarget();
  const conversion = await Conversion.init({
    input,
    output: new Output({ format: new Mp4OutputFormat(), target }),
    video: { bitrate, ...(width >= height ? { width: Math.min(width, maxSize) } : { height: Math.min(height, maxSize) }) },
  });
  if (!conversion.isValid) throw new Error('This browser can not convert the film.');
  await conversion.execute();
  return URL.createObjectURL(new Blob([target.buffer!], { type: 'video/mp4' }));
};
