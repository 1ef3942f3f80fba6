import { registerRootComponent } from 'expo';
import { AppRegistry, type ComponentProvider } from 'react-native';
import { releaseChannel, releaseChannelIsCatalogue } from '@/config/releaseChannel';
import { keepFocusOffCoveredScreens } from '@/platform/coveredScreens';
import { keepLogFiles } from '@/platform/logger';
import { keepSplash } from '@/platform/splash';
import { handleUncaughtErrors } from './uncaughtErrors';
import { logFolder } from './logFiles';
import { RootErrorBoundary } from './RootErrorBoundary';

keepSplash();
// Without log files the application works as well.
void keepLogFiles(logFolder()).catch(() => undefined);
handleUncaughtErrors();
keepFocusOffCoveredScreens();

// Only the root that the build asks for is loaded.
const Root: ReturnType<ComponentProvider> = releaseChannelIsCatalogue(releaseChannel())
  ? require('@/catalogue/CatalogueUI').CatalogueUI
  : require('./App').App;

AppRegistry.setWrapperComponentProvider(() => RootErrorBoundary);
AppRegistry.registerComponent('TolvekMX', () => Root);
// Expo's own projects start the application by another name; in a browser this also shows it.
registerRootComponent(Root);
