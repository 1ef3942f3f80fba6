import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from './App';

AppRegistry.registerComponent('TolvekMX', () => App);
// Expo's own projects start the application by another name; in a browser this also shows it.
registerRootComponent(App);
