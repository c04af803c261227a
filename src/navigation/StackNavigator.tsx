import { createStackNavigator } from '@react-navigation/stack';

const Stack = createStackNavigator();

/** Every screen is required when it is first opened. */
export function StackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen
        name="Start"
        getComponent={() =>
          (require('./PendingScreen') as typeof import('./PendingScreen')).PendingScreen
        }
      />
    </Stack.Navigator>
  );
}
