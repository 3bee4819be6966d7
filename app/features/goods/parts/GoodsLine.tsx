import { FactGrid } from 'app/components/record/FactGrid';
import { TapArea } from 'app/components/TapArea';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ComponentProps, ReactNode } from 'react';
import { Text, View } from 'react-native';
import { GoodsPicture } from './GoodsPicture';
import { Price } from './Price';

interface GoodsLineProps extends ComponentProps<typeof FactGrid> {
  name: string;
  image?: string;
  /** In yuan, as text. Stands below the picture. */
  price?: string;
  priceLabel?: string;
  /** In a comparison: the goods were not there before. */
  isNew?: boolean;
  /** Stands at the right of the name, a button for example. */
  extra?: ReactNode;
  onPress?: () => void;
}

/** Goods that are planned, ordered or shipped, with what is to be told of them there. */
export const GoodsLine = ({
  name,
  image,
  price,
  priceLabel,
  isNew,
  facts,
  extra,
  onPress,
}: GoodsLineProps) => (
  <TapArea onPress={onPress} style={styles.line}>
    <View style={styles.left}>
      <GoodsPicture image={image} />
      {price && (
        <View style={styles.prices}>
          {priceLabel && <Text style={styles.priceLabel}>{priceLabel}</Text>}
          <Price style={styles.price}>{price}</Price>
        </View>
      )}
    </View>
    <View style={styles.texts}>
      <View style={styles.head}>
        <Text style={[styles.name, isNew && styles.new]}>{name}</Text>
        {extra}
      </View>
      <FactGrid facts={isNew ? facts.map((fact) => fact && { ...fact, changed: true }) : facts} />
    </View>
  </TapArea>
);

const styles = createStyles({
  line: { flexDirection: 'row', gap: 12, padding: theme.padding },
  left: { width: 80, gap: 4 },
  prices: { alignItems: 'center' },
  priceLabel: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  // High ones stay in line below the picture.
  price: { fontSize: 14 },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  new: { color: theme.error },
});
