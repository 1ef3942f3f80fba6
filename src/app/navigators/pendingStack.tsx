import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { NotBuiltYet } from '../../components/NotBuiltYet';
import { stackOptions } from '../../navigation/stackOptions';

/**
 * The stack of a subject that is still to come: every route is there, and the ones that are stacks of their own hold
 * those. Opens at its first route.
 */
export function pendingStack(flowKey: string, routes: string[], nested: Record<string, ComponentType> = {}) {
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
