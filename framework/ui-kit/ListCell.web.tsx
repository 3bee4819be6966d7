import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

/** In a browser the rows of a screen that is covered have no height. The list would lose its place by that. */
export const ListCell = ({ onLayout, style, children }: ViewProps) => (
  <View
    style={style}
    onLayout={(event: LayoutChangeEvent) => event.nativeEvent.layout.height > 0 && onLayout?.(event)}
  >
    {children}
  </View>
);
