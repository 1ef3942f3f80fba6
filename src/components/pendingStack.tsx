import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { NotBuiltYet } from './NotBuiltYet';
import type { NavigationKey } from '@/navigation/flows';
import { stackOptions } from '@/navigation/stackOptions';

/**
 * The stack of a subject that is still to come: every route is there, and the ones that are stacks of their own hold
 * those. Opens at its first route.
 */
export function pendingStack(flowKey: NavigationKey, routes: string[], nested: Record<string, ComponentType> = {}) {
  const Stack = createStackNavigator();
  const Pending = () => <NotBuiltYet flowKey={flowKey} />;

  return function PendingStack() {
    return (
      <Stack.Navigator screenOptions={stackOptions}>
        {routes.map((route) => (
          <Stack.Screen key={route} name={route} component={nested[route] ?? Pending} />
        ))}
      </Stack.Navigator>
    );
  };
}

/** The named routes first, then the others, without those that the stack does not have. */
export const routesOf = (
  enumeration: Record<string, string>,
  { first = [] as string[], without = [] as string[] } = {},
) => [...first, ...Object.values(enumeration).filter((route) => !first.includes(route) && !without.includes(route))];
