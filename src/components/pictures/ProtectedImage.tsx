import { Image, type ImageProps } from 'expo-image';

import { authorizationFor } from '../../api/backendAddress';
import { type PictureSource, usePictureSource } from '../../platform/pictureSource';
import { useAuthStore } from '../../store/modules/auth';

interface Props extends Omit<ImageProps, 'source'> {
  source?: PictureSource;
  /** What the picture shows: a member's own pictures are never decoration. */
  accessibilityLabel: string;
}

/** For image views of other kinds, such as a zoomable one. Null while the picture is on its way. */
function useProtectedSource({ uri, headers }: PictureSource = {}): PictureSource | null {
  const accessToken = useAuthStore((state) => state.accessToken);
  return usePictureSource({ uri, headers: { ...authorizationFor(uri, accessToken), ...headers } });
}

/** A picture that a member uploaded: it opens only with her token. */
export function ProtectedImage({ source, ...image }: Props) {
  return <Image {...image} source={useProtectedSource(source)} />;
}
