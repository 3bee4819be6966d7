/*
 * Puts a header above the channel board on a page that fills the screen, which the board needs
 * because it takes its height from its parent by flex.
 */
import { HomeHeader } from 'app/components/page/HomeHeader';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import { ChannelResourceBoard } from '../board/ChannelResourceBoard';

/** The board on a page of its own. */
export default function ResourceDataBoard() {
  return (
    <View style={styles.page}>
      <HomeHeader title="资源看板" />
      <ChannelResourceBoard />
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: theme.fill_grey } });
