import { StackActions, useNavigation } from '@react-navigation/native';

/**
 * Gives a function that leads on from where a code or secret was typed. It works once, so there is no
 * way back to it.
 */
export function useReplaceScreen() {
  const navigation = useNavigation();
  return (name: string, params?: object) => navigation.dispatch(StackActions.replace(name, params));
}
