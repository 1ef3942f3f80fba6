import { CommonActions, type NavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { offerHandle } from '@/platform/offerHandle';

const inside = ([screen, ...deeper]: string[], params: object): object =>
  screen ? { screen, params: inside(deeper, params), pop: true } : params;

/** Lets whoever tries the application open the screens that no screen opens. */
export function offerTrying(navigation: NavigationContainerRef<ParamListBase>, page: string) {
  offerHandle(
    {
      open: ([root, ...deeper], params = {}) =>
        navigation.dispatch({
          ...CommonActions.navigate(root!, inside(deeper, params), { pop: true }),
          // A stack in front may have a route of the same name.
          target: navigation.getRootState()?.key,
        }),
      back: () => void (navigation.canGoBack() && navigation.goBack()),
      route: () => (navigation.isReady() ? navigation.getCurrentRoute()?.name : undefined),
    },
    page,
  );
}
