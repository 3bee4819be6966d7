import { RefreshControl, type RefreshControlProps } from 'react-native';
import { pullText } from './pullText';
import { theme } from './theme';

export type PullRefreshProps = Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'style' | 'children'>;

/** Give it to a scroll view or list as its `refreshControl`. */
export function PullRefresh(props: PullRefreshProps) {
  return (
    <RefreshControl
      {...props}
      colors={[theme.brand_primary]}
      tintColor={theme.brand_primary}
      title={pullText(props.refreshing)}
      titleColor={theme.gray}
    />
  );
}
