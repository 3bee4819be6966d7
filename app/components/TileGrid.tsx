/*
 * Lays out tiles in wrapping rows under a title, four to a row, or three on windows narrower than
 * 350. `TileGrid` sets the widths and `Tile` draws picture, badge and text and handles the press.
 * Seven tiles give rows of 4 and 3, or 3, 3 and 1 on a narrow window.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Pressable, Text, useWindowDimensions, View } from 'react-native';

interface TileItem {
  /**
   * Serves as the React key and the screen reader's label too, so it must be unique within a card.
   */
  text: string;
  /** A picture 28 wide. */
  picture: ReactNode;
  /** Its text is grey, and it takes no press. */
  disabled?: boolean;
  onPress?: () => void;
  /** Stands at the picture's corner. */
  badge?: ReactNode;
}

/** A titled card of a home's menu; no card without tiles. */
export function TileGrid({ title, items }: { title: string; items: TileItem[] }) {
  // Six signs of a label need as much as a narrow phone has for three.
  const width = useWindowDimensions().width < 350 ? '33.3%' : '25%';
  // Has to stay below `useWindowDimensions`: hooks must run in every render, also when the items
  // come and go.
  if (!items.length) return null;
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
      </View>
      <View style={styles.grid}>
        {items.map((item) => (
          <View key={item.text} style={{ width }}>
            <Tile {...item} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * A text of 7 or more characters drops from size 12 to 10. `!!badge` keeps a 0 from being drawn,
 * which as bare text in a `View` would be an error on native.
 */
function Tile({ text, picture, disabled = false, onPress, badge }: TileItem) {
  return (
    <Pressable
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
      accessibilityRole="button"
      accessibilityLabel={text}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
    >
      <View>
        {picture}
        {!!badge && <View style={styles.badge}>{badge}</View>}
      </View>
      <Text style={[styles.text, text.length > 6 && styles.longText, disabled && styles.greyText]}>
        {text}
      </Text>
    </Pressable>
  );
}

/**
 * The badge starts 20 into a picture 28 wide, so it overlaps the right 8 and sticks out 6 above.
 */
const styles = createStyles({
  card: { backgroundColor: theme.white, borderRadius: theme.radius, marginBottom: 12, overflow: 'hidden' },
  header: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: theme.padding,
    borderBottomWidth: theme.border_width_md,
    borderBottomColor: theme.border_color_base,
  },
  title: { fontSize: 14, fontWeight: '600', color: theme.color_text_base },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: {
    height: 84,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  pressed: { backgroundColor: theme.fill_field },
  badge: { position: 'absolute', left: 20, top: -6 },
  text: { fontSize: 12, lineHeight: 16, color: theme.color_text_base },
  longText: { fontSize: 10 },
  greyText: { color: theme.color_text_caption },
});
