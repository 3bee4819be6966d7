import 'react-native-gesture-handler';
import 'host/text';
import { AppRegistry } from 'react-native';
import { App } from './App';
import { start } from './start';

start();
AppRegistry.registerComponent('korlo-mobile', () => App);
