import { DeviceType, deviceType } from 'expo-device';
import { Appearance, Dimensions, PixelRatio, Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** What the layout needs to know of the device, as it was when the app started. */
export interface DeviceFacts {
  windowWidth: number;
  windowHeight: number;
  /** The whole screen's shorter side. Folding the phone changes it; turning it or sharing the screen doesn't. */
  screenWidth: number;
  isTablet: boolean;
  hasNotch: boolean;
  hasDynamicIsland: boolean;
  /** Android's status bar, in points; 0 where the platform doesn't tell. */
  statusBarHeight: number;
  prefersDark: boolean;
  /** How much larger than plain she has set the texts of the phone, or of her browser. */
  textScale: number;
  /** How large the phone draws everything: her display size. */
  pixelsPerPoint: number;
}

const isIOS = Platform.OS === 'ios';
const { width, height } = Dimensions.get('window');
const screen = Dimensions.get('screen');
const topInset = initialWindowMetrics?.insets.top ?? 0;
const statusBarHeight = StatusBar.currentHeight ?? 0;

// No platform names the notch itself: a status bar taller than the plain one makes room for it.
const PLAIN_STATUS_BAR = 24;

export const deviceFacts: DeviceFacts = {
  windowWidth: width,
  windowHeight: height,
  screenWidth: Math.min(screen.width, screen.height),
  isTablet: deviceType === DeviceType.TABLET,
  hasNotch: (isIOS ? topInset : statusBarHeight) > PLAIN_STATUS_BAR,
  hasDynamicIsland: isIOS && topInset >= 59,
  statusBarHeight,
  prefersDark: Appearance.getColorScheme() === 'dark',
  textScale: PixelRatio.getFontScale(),
  pixelsPerPoint: PixelRatio.get(),
};
