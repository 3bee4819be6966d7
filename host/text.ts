import { type ComponentType, createElement } from 'react';

/** Text keeps its designed size whatever font size the phone is set to. Loaded before any component. */
const ReactNative = require('react-native');

for (const name of ['Text', 'TextInput']) {
  const Original: ComponentType<object> = ReactNative[name];
  const Fixed = Object.assign(
    (props: object) => createElement(Original, { ...props, allowFontScaling: false } as object),
    Original,
  );
  Object.defineProperty(ReactNative, name, { get: () => Fixed });
}
