/*
 * Lays a card with the current store's address and its managers over the whole screen. The data
 * comes from the `currentStore` model, so the card follows a change of store details while it is
 * up. It has no open or closed state of its own: it counts as open as long as it is rendered, and
 * the parent has to remove it when `onPress` is called.
 */
import { useModel } from 'app/state/model';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useDialog } from 'framework/ui-kit/useDialog';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { currentStore, storeAddress } from '../currentStore';

/** Where the store is and who runs it, under the store's name. A press anywhere closes it. */
export function StoreInfoPop({ onPress }: { onPress: () => void }) {
  // A detail without managers leaves the title with no lines below it. Lines are keyed by number
  // and name together, so two people who share a number stay apart.
  const { storeBasicDto: store, memberAccountInfos = [] } = useModel(currentStore, ({ detail }) => detail);
  // The card starts below the status bar's inset plus one touch height, which leaves the top of
  // the screen visible.
  const { top } = useSafeAreaInsets();
  // The dialog hook gets the same callback as the press, so the parent has one way of closing to
  // handle.
  const layer = useDialog(true, onPress);
  return (
    <Pressable
      ref={layer}
      style={[StyleSheet.absoluteFill, styles.layer, { paddingTop: top + theme.touch }]}
      accessibilityRole="button"
      accessibilityHint="关闭"
      onPress={onPress}
    >
      <View style={styles.card}>
        <Title icon="antkeluoic_dizhi">门店地址</Title>
        <Text style={styles.text}>{storeAddress(store)}</Text>
        <View style={styles.gap} />
        <Title icon="antkeluoic_dianchang">店长</Title>
        {memberAccountInfos.map(({ name, mobile }) => (
          <View key={`${mobile} ${name}`} style={styles.line}>
            <Text style={[styles.text, styles.name]} numberOfLines={1}>
              {name}
            </Text>
            <Text style={styles.text}>{mobile}</Text>
          </View>
        ))}
      </View>
    </Pressable>
  );
}

const Title = ({ icon, children }: { icon: string; children: string }) => (
  <View style={styles.title}>
    <Svg type={icon} size={14} color={theme.gray} />
    <Text style={styles.titleText}>{children}</Text>
  </View>
);

/**
 * The card takes the width inside the layer's padding, up to 290, and is centred beyond that. A
 * name takes 50 to 100 and is cut to one line, which keeps room for the number.
 */
const styles = createStyles({
  layer: { alignItems: 'center', paddingHorizontal: theme.padding },
  card: {
    width: '100%',
    maxWidth: 290,
    gap: 8,
    padding: 20,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
    boxShadow: '0 4px 20px rgba(0, 0, 0, 0.25)',
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  gap: { height: 4 },
  titleText: { fontSize: 12, lineHeight: 18, color: theme.gray },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  line: { flexDirection: 'row', gap: 4 },
  name: { minWidth: 50, maxWidth: 100 },
});
