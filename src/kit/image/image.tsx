/*
 * Wraps the platform's Image so that a failed load switches to onErrorSource, and hides the
 * picture from screen readers when alt is missing or empty. Without a fallback, src stays in use
 * after an error.
 */
import { useState } from 'react';
import {
  type DimensionValue,
  Platform,
  Image as PlatformImage,
  type ImageProps as PlatformImageProps,
} from 'react-native';

export type ImageProps = Omit<PlatformImageProps, 'src' | 'source' | 'width' | 'height'> & {
  src?: PlatformImageProps['source'];
  width?: DimensionValue;
  height?: DimensionValue;
  onErrorSource?: PlatformImageProps['source'];
  /** Shown whatever `src` and the fallback say. */
  source?: PlatformImageProps['source'];
};

export function Image({
  src,
  alt,
  width,
  height,
  onError,
  onErrorSource,
  style,
  ...rest
}: ImageProps) {
  // Nothing sets this back, so giving a new src a chance after a failure takes a remount, for
  // example with another key.
  const [failed, setFailed] = useState(false);
  return (
    <PlatformImage
      source={failed && onErrorSource ? onErrorSource : src}
      alt={alt}
      aria-label={alt}
      // In a browser the picture inside already has this role.
      role={alt && Platform.OS !== 'web' ? 'img' : undefined}
      accessible={Boolean(alt)}
      aria-hidden={!alt}
      style={[{ width, height }, style]}
      onError={(event) => {
        setFailed(true);
        onError?.(event);
      }}
      {...rest}
    />
  );
}
