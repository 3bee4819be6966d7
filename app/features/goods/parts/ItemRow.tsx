import { yuan } from 'app/components/formatMoney';
import { TapArea } from 'app/components/TapArea';
import { phrase } from 'framework/core/phrase';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { memo, type ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import type { GoodsRow } from '../goodsTypes';
import { GoodsPicture } from './GoodsPicture';
import { Price } from './Price';

/** What a row tells besides name and model. */
export interface ItemRowLook {
  showCode?: boolean;
  modelLabel?: string;
  showStock?: boolean;
  showPrice?: boolean;
  showOwner?: boolean;
  largeSize?: boolean;
}

interface ItemRowProps extends ItemRowLook {
  item: GoodsRow;
  /** Without it the row can't be pressed. */
  onPress?: (item: GoodsRow) => void;
  /** A control at the end of the row. */
  operation?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const OWN = 2;

/** Goods in a list to choose from. */
export const ItemRow = memo(function ItemRow({
  item,
  showCode,
  modelLabel = '规格型号：',
  showStock,
  showPrice,
  showOwner,
  largeSize,
  onPress,
  operation,
  style,
}: ItemRowProps) {
  const { name, itemCode, model, image, realQuantity, useableQuantity, retailPrice, ownerFlag } = item;
  const infos = [
    showCode && phrase`商品编码：${itemCode}`,
    `${modelLabel}${model ?? ''}`,
    showStock && `库存：${realQuantity ?? 0} 可用量：${useableQuantity ?? 0}`,
    showPrice && ['指导价：', <Price key="price">{yuan(retailPrice)}</Price>],
    showOwner && `所有者：${ownerFlag === OWN ? '商家' : '厂家'}`,
  ].filter((info) => info !== false && info !== undefined);
  return (
    <TapArea onPress={onPress && (() => onPress(item))} style={[styles.row, style]}>
      <GoodsPicture image={image} size={largeSize ? 80 : 60} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
        {infos.slice(0, -1).map((info, place) => (
          <Info key={place}>{info}</Info>
        ))}
        <View style={styles.last}>
          <Info>{infos.at(-1)}</Info>
          {operation && <View style={styles.operation}>{operation}</View>}
        </View>
      </View>
    </TapArea>
  );
});

const Info = ({ children }: { children?: ReactNode }) => (
  // On a narrow phone the model's end, which tells two goods apart, takes a line of its own.
  <Text style={styles.info} numberOfLines={2}>
    {children}
  </Text>
);

const styles = createStyles({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12, backgroundColor: theme.white },
  texts: { flex: 1, gap: 2 },
  name: { marginBottom: 2, fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  info: { fontSize: 12, lineHeight: 18, color: theme.color_text_caption },
  last: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4, rowGap: 6 },
  // Beside the last text where there is room, so that the row keeps its height.
  operation: { flexGrow: 1, alignItems: 'flex-end', marginVertical: -3 },
});
