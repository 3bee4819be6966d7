import type { FlatListProps } from 'react-native';

/** On a phone the list's own cells do. */
export const ListCell: FlatListProps<unknown>['CellRendererComponent'] = undefined;
