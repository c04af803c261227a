import { Image, type ImageContentFit, type ImageContentPosition, type ImageProps, type ImageSource, type ImageStyle } from 'expo-image';
import { Component } from 'react';
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { nativeDriver } from '../../platform/nativeDriver';
import { Loader } from '../loaders/Loader';
import { commonStyles } from '../theme/styles/commonStyles';
import { ERROR_PLACEHOLDER_SOURCE } from './errorPlaceholder';

type Source = ImageSource | number | null;

export interface FadeInImageProps {
  /** A remote `{ uri }` or a picture of the app. */
  source?: Source;
  /** What the picture tells that no text beside it does. Without it the picture is decoration, which screen readers skip. */
  accessibilityLabel?: string;
  /** The frame: size the picture here. */
  style?: StyleProp<ViewStyle>;
  containerCustomStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
  /** Which part a frame of another shape shows: `PORTRAIT_IN_LANDSCAPE`. The middle when absent. */
  contentPosition?: ImageContentPosition;
  tintColor?: string;
  duration?: number;
  finalOpacity?: number;
  disableAnimation?: boolean;
  /** The picture starts at this scale and settles at 1. */
  initialZoom?: number;
  zoomDuration?: number;
  /** Drawn beneath until the picture has faded in. */
  placeholderSource?: Source;
  /** "none", like no colour, draws no loader. */
  loaderColor?: string;
  onLoad?: () => void;
  onAnimationFinished?: () => void;
  onError?: () => void;
  onLayout?: ImageProps['onLayout'];
}

/** Heads stay in sight where a tall picture fills a wide frame. */
export const PORTRAIT_IN_LANDSCAPE: ImageContentPosition = { top: '22%', left: '50%' };

enum Status {
  Loading = 1,
  Appearing,
  Shown,
  Failed,
}

const FITS: Record<NonNullable<FadeInImageProps['resizeMode']>, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
};

/** A picture that fades in once it has loaded. A class, because it must be able to refuse a redraw. */
export class FadeInImage extends Component<FadeInImageProps, { status: Status }> {
  override state = { status: Status.Loading };

  private mounted = false;
  private readonly opacity = new Animated.Value(0);
  private readonly zoom = new Animated.Value(0);

  private readonly onLoad = () => {
    if (!this.mounted) return;
    const { disableAnimation, finalOpacity = 1, duration = 300, initialZoom = 1, zoomDuration = duration } = this.props;
    this.setStatus(Status.Appearing);
    this.props.onLoad?.();
    if (disableAnimation) {
      this.opacity.setValue(finalOpacity);
      this.finish();
      return;
    }
    const fade = Animated.timing(this.opacity, { toValue: finalOpacity, duration, ...nativeDriver });
    const zoomOut = Animated.timing(this.zoom, {
      toValue: 1,
      duration: zoomDuration,
      easing: Easing.out(Easing.poly(4)),
      ...nativeDriver,
    });
    Animated.parallel(initialZoom === 1 ? [fade] : [fade, zoomOut]).start(this.finish);
  };

  private readonly onError = () => {
    if (this.state.status === Status.Failed) return;
    this.setStatus(Status.Failed);
    this.props.onError?.();
  };

  private readonly finish = () => {
    this.setStatus(Status.Shown);
    this.props.onAnimationFinished?.();
  };

  /** A failure is final: the error picture that follows it appears without changing the status. */
  private setStatus(status: Status) {
    if (this.mounted) this.setState((current) => (current.status === Status.Failed ? null : { status }));
  }

  override componentDidMount() {
    this.mounted = true;
  }

  /** Lists of thumbnails don't redraw every picture while the pictures arrive. */
  override shouldComponentUpdate(nextProps: FadeInImageProps, nextState: { status: Status }) {
    return nextState.status !== Status.Loading || nextProps.source !== this.props.source;
  }

  override componentWillUnmount() {
    this.mounted = false;
  }

  private placeholder() {
    const { placeholderSource, imageStyle, resizeMode = 'cover' } = this.props;
    if (!placeholderSource || this.state.status === Status.Shown) return null;
    return <Image source={placeholderSource} contentFit={FITS[resizeMode]} style={[commonStyles.absoluteFill, imageStyle]} />;
  }

  private image() {
    const { source, accessibilityLabel, imageStyle, resizeMode = 'cover', contentPosition, tintColor, initialZoom = 1, onLayout } = this.props;
    const { status } = this.state;
    if (!source) return null;
    const scale = this.zoom.interpolate({ inputRange: [0, 1], outputRange: [initialZoom, 1] });
    return (
      <Animated.View style={[commonStyles.absoluteFill, { opacity: this.opacity, transform: [{ scale }] }]}>
        <Image
          accessible={Boolean(accessibilityLabel)}
          accessibilityLabel={accessibilityLabel}
          source={status === Status.Failed ? ERROR_PLACEHOLDER_SOURCE : source}
          contentFit={FITS[resizeMode]}
          contentPosition={contentPosition}
          tintColor={status === Status.Failed ? undefined : tintColor}
          style={[commonStyles.absoluteFill, imageStyle]}
          onLoad={this.onLoad}
          onError={status === Status.Shown ? undefined : this.onError}
          onLayout={onLayout}
        />
      </Animated.View>
    );
  }

  private loader() {
    const { loaderColor } = this.props;
    if (this.state.status !== Status.Loading || !loaderColor || loaderColor === 'none') return null;
    return <Loader size={22} color={loaderColor} withContainer />;
  }

  override render() {
    return (
      <View aria-hidden={!this.props.accessibilityLabel} style={[styles.container, this.props.style, this.props.containerCustomStyle]}>
        {this.placeholder()}
        {this.image()}
        {this.loader()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
});
