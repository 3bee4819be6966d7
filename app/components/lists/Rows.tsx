export { FlatList as Rows } from 'react-native';
