/*
 * Shows a combo without any controls: name, price, count and a strip of pictures that scrolls
 * sideways. All values are read through `comboOf`, and defaults stand in for those that are
 * undefined.
 */
import { yuan } from 'app/components/formatMoney';
import { phrase } from 'framework/core/phrase';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import type { ChosenCampaignCombo } from '../goodsTypes';
import { comboOf } from '../orderLines';
import { GoodsPicture } from './GoodsPicture';
import { Price } from './Price';

interface ComboCardProps {
  data: ChosenCampaignCombo;
  /**
   * `gray` changes the colour of the name, the price and the count; the pictures keep theirs.
   */
  theme?: 'normal' | 'gray';
}

/** A combo in a list of orders: its price and the pictures of its goods. */
export function ComboCard({ data, theme: look = 'normal' }: ComboCardProps) {
  // When `comboOf` yields nothing, the empty object lets the defaults apply: the price and count
  // are 0, the name stays blank and the strip is left out. The prop `theme` is renamed to `look`
  // because the imported `theme` holds the colours.
  const { comboName, comboPrice = 0, comboCount = 0, actItems = [] } = comboOf(data) ?? {};
  // False in the normal look, which a style array skips. In the grey look it stands last in the
  // arrays, so its colour wins.
  const dim = look === 'gray' && styles.dim;
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <Text style={[styles.name, dim]}>{comboName}</Text>
        <View style={styles.prices}>
          <Price style={dim}>{yuan(comboPrice)}</Price>
          <Text style={[styles.count, dim]}>{phrase`x${comboCount}`}</Text>
        </View>
      </View>
      {actItems.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.pictures}
        >
          {actItems.map(({ image }, place) => (
            <GoodsPicture key={place} image={image} size={60} />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = createStyles({
  card: { padding: theme.padding, gap: 10 },
  title: { flexDirection: 'row', gap: 12 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  prices: { alignItems: 'flex-end' },
  count: { fontSize: 12, lineHeight: 18, color: theme.gray },
  dim: { color: theme.gray },
  strip: { flexGrow: 0, borderRadius: theme.radius, backgroundColor: theme.fill_field },
  pictures: { gap: 12, padding: theme.padding },
});
