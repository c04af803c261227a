import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useContext, type ComponentType } from 'react';

export interface WithNavigation {
  navigation?: NavigationProp<ParamListBase>;
}

/** Hands a component the navigation of its screen; one given by the caller wins. */
export function withNavigation<Props extends WithNavigation>(Component: ComponentType<Props>) {
  return function ComponentWithNavigation(props: Props) {
    const navigation = useContext(NavigationContext);
    return <Component {...{ navigation }} {...props} />;
  };
}
