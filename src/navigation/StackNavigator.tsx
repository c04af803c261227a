import { createStackNavigator } from '@react-navigation/stack';

import { setCurrentScreen } from '@/utils/analytics';
import { isIOS } from '@/utils/os';
import { screenCardStyle } from './presentations';
import type { RootStackParamList, RouteName } from './routeParams';
import { screenLayout } from './screenLayout';
import { routesOfScreenSet, type ScreenSet, useScreenSet } from './screenSet';

const Stack = createStackNavigator<RootStackParamList>();

/** Their content reports itself, or is no screen of its own. */
const WITHOUT_REPORT: RouteName[] = ['TabNavigator', 'Modal'];

/** An open screen closes when its key changes, even if its route exists in the next set too. */
function getNavigationKey(screenSet: ScreenSet, name: RouteName): string | undefined {
  // Who signs in from the questionnaire, or has answered it, wants her tabs, not the questionnaire.
  if (screenSet === 'guest' || screenSet === 'onboarding') return screenSet;
  // Alone, the profile form must not stay behind as an ordinary screen once the name is saved.
  return screenSet === 'missingName' && name === 'EditProfile' ? 'edit-profile-missing-name' : undefined;
}

export function StackNavigator() {
  const screenSet = useScreenSet();
  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      screenOptions={{
        headerShown: false,
        animation: 'default',
        // Unnamed, a page over a popup would be a sheet on an iPhone: it begins lower, and no swipe leads back.
        presentation: isIOS ? 'card' : undefined,
        cardStyle: screenCardStyle,
      }}
    >
      {routesOfScreenSet[screenSet].map(({ name, screen, options }) => (
        <Stack.Screen
          key={name}
          navigationKey={getNavigationKey(screenSet, name)}
          name={name}
          getComponent={screen}
          options={options}
          listeners={WITHOUT_REPORT.includes(name) ? undefined : { focus: () => setCurrentScreen(name) }}
        />
      ))}
    </Stack.Navigator>
  );
}
