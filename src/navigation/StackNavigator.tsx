import { createStackNavigator } from '@react-navigation/stack';

import { setCurrentScreen } from '../utils/analytics';
import { screenCardStyle } from './presentations';
import type { RootStackParamList, RouteName } from './routeParams';
import { routesOfScreenSet, useScreenSet } from './screenSet';
import { type LoadView, views } from './views';

const Stack = createStackNavigator<RootStackParamList>();

/** Their content reports itself, or is no screen of its own. */
const WITHOUT_REPORT: RouteName[] = ['TabNavigator', 'Modal'];

function getLoader(name: RouteName): LoadView {
  if (name === 'TabNavigator') {
    return () => (require('./tabBar/TabNavigator') as typeof import('./tabBar/TabNavigator')).TabNavigator;
  }
  return views[name === 'GuestModal' ? 'Modal' : name];
}

export function StackNavigator() {
  const screenSet = useScreenSet();
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'default', cardStyle: screenCardStyle }}>
      {routesOfScreenSet[screenSet].map(({ name, options }) => (
        <Stack.Screen
          key={name}
          // Alone, the profile form must not stay behind as an ordinary screen once the name is saved.
          navigationKey={screenSet === 'missingName' && name === 'EditProfile' ? 'edit-profile-missing-name' : undefined}
          name={name}
          getComponent={getLoader(name)}
          options={options}
          listeners={WITHOUT_REPORT.includes(name) ? undefined : { focus: () => setCurrentScreen(name) }}
        />
      ))}
    </Stack.Navigator>
  );
}
