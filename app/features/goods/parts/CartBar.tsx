import { useIsFocused } from '@react-navigation/native';
import { FooterButton } from 'app/components/form/FooterButton';
import { yuan, yuanInWan } from 'app/components/formatMoney';
import { PopupModal } from 'app/components/PopupModal';
import { TapArea } from 'app/components/TapArea';
import type { CartModel } from 'app/state/cart';
import { useModel } from 'app/state/model';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface CartBarProps<Line extends { name: string; quantity: number }> {
  cart: CartModel<Line>;
  /** Of the list that a press on the bar opens. */
  title: string;
  btnText: string;
  /** What a piece costs. Without it no amounts are shown. */
  priceOf?: (line: Line) => number | string;
  /** Shows the total in units of 10,000 yuan. */
  inWan?: boolean;
  /** Shows the quantity of a line, or changes it. */
  quantityOf: (line: Line) => ReactNode;
  onLinePress?: (line: Line) => void;
  /** Takes the lines when the user has picked enough. */
  onDone: (lines: Line[]) => void;
}

/** The foot of a goods picker: what is in the cart, and the button that takes it along. */
export function CartBar<Line extends { name: string; quantity: number }>({
  cart,
  title,
  btnText,
  priceOf,
  inWan,
  quantityOf,
  onLinePress,
  onDone,
}: CartBarProps<Line>) {
  const { list, size, total } = useModel(cart);
  const [open, setOpen] = useState(false);
  if (open && !size) setOpen(false);
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  const lines = Object.entries(list);

  const bar = (
    <View style={styles.bar}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={open}
        disabled={!size}
        onPress={() => setOpen(!open)}
        style={styles.summary}
      >
        <Text style={styles.count}>{`已添加 ${size} 件`}</Text>
        {priceOf && <Text style={styles.total}>{inWan ? yuanInWan(total) : yuan(total)}</Text>}
      </Pressable>
      <FooterButton
        title={btnText}
        disabled={!size}
        onPress={() => {
          // A second tap comes when the picker is on its way out.
          if (isFocused) onDone(Object.values(list));
        }}
      />
    </View>
  );

  return (
    <View style={[styles.foot, { paddingBottom: bottom }]}>
      {bar}
      <PopupModal visible={open && isFocused} title={title} onClose={() => setOpen(false)}>
        <ScrollView style={styles.lines}>
          {lines.map(([key, line], index) => (
            <View key={key} style={[styles.line, index > 0 && styles.ruled]}>
              <TapArea
                onPress={
                  onLinePress &&
                  (() => {
                    setOpen(false);
                    onLinePress(line);
                  })
                }
                style={styles.goods}
              >
                <Text style={styles.name} numberOfLines={2}>
                  {line.name}
                </Text>
                {priceOf && <Text style={styles.price}>{yuan(priceOf(line))}</Text>}
              </TapArea>
              {quantityOf(line)}
            </View>
          ))}
        </ScrollView>
        {bar}
      </PopupModal>
    </View>
  );
}

const styles = createStyles({
  foot: { backgroundColor: theme.white },
  bar: {
    flexDirection: 'row',
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
    backgroundColor: theme.white,
  },
  // On narrow phones the button makes room for a high amount.
  summary: {
    flexGrow: 1,
    flexShrink: 0,
    justifyContent: 'center',
    minHeight: 50,
    paddingHorizontal: theme.padding,
  },
  count: { fontSize: 12, lineHeight: 18, color: theme.color_text_caption },
  total: { fontSize: 18, lineHeight: 24, fontWeight: '600', color: theme.brown },
  lines: { maxHeight: 270, flexGrow: 0 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    marginHorizontal: theme.margin,
  },
  ruled: { borderTopWidth: theme.border_width_md, borderTopColor: theme.border_color_base },
  goods: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  price: { fontSize: 14, lineHeight: 20, color: theme.brown },
});
