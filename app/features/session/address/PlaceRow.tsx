/*
 * Draws one found place with two separate targets: the pin shows it on the map, the text takes it.
 * They lie side by side rather than one inside the other, so a tap on the pin doesn't also choose
 * the place. The row keeps no state; its parent says which place is current.
 */
import { phrase } from 'framework/core/phrase';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { MapPlace } from 'host/map';
import { Pressable, Text, View } from 'react-native';

interface PlaceRowProps {
  place: MapPlace;
  /**
   * Colours the pin and the name, nothing else; both targets work on the current place as well.
   */
  current: boolean;
  /** The pin: shows the place on the map. */
  onShow: () => void;
  /** The rest of the row: takes the place. */
  onChoose: () => void;
}

export function PlaceRow({ place, current, onShow, onChoose }: PlaceRowProps) {
  // The second line passes province, city and address through a Set, so equal names appear once:
  // X, X and Y give 'X Y'.
  const { name, province, city, address } = place;
  return (
    <View style={styles.row}>
      <Pressable
        style={styles.pin}
        accessibilityRole="button"
        accessibilityLabel={phrase`在地图上显示${name}`}
        onPress={onShow}
      >
        <Svg type="antkeluoic_dizhi" size={20} color={current ? theme.brand_primary : theme.gray} />
      </Pressable>
      <Pressable
        style={({ pressed }) => [styles.texts, pressed && styles.pressed]}
        accessibilityRole="button"
        onPress={onChoose}
      >
        <Text style={[styles.name, current && styles.current]} numberOfLines={1}>
          {name}
        </Text>
        <Text style={styles.address} numberOfLines={1}>
          {[...new Set([province, city, address])].join(' ')}
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * The height is fixed, which is why the name and the address are each held to one line.
 */
const styles = createStyles({
  row: {
    height: 64,
    flexDirection: 'row',
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
  },
  pin: { width: 48, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, justifyContent: 'center', gap: 4, paddingRight: theme.padding },
  pressed: { backgroundColor: theme.fill_field },
  name: { fontSize: 14, lineHeight: 20, color: theme.color_text_base },
  current: { color: theme.brown },
  address: { fontSize: 12, lineHeight: 16, color: theme.gray },
});
