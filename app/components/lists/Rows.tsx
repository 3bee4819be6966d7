export { FlatList as Rows } from 'framework/ui-kit/scrolling';
