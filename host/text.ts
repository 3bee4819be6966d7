import { type ComponentType, createElement } from 'react';

/** Text keeps its designed size whatever font size the phone is set to. Loaded before any component. */
const ReactNative = require('react-native');

const places = [
  [ReactNative, 'Text'],
  [ReactNative, 'TextInput'],
  [ReactNative.Animated, 'Text'],
] as const;

for (const [library, name] of places) {
  const Original: ComponentType<object> = library[name];
  const Fixed = Object.assign(
    (props: object) => createElement(Original, { ...props, allowFontScaling: false } as object),
    Original,
  );
  Object.defineProperty(library, name, { get: () => Fixed });
}
