/*
 * Lays out one line of goods with its facts and the controls for changing it. The handlers double
 * as switches: without `onRemove` there is no delete button, and without `onStep` no stepper. The
 * price and `onPress` go straight on to GoodsLine, and the caller's facts follow the line's own.
 */
import { GoodsLine } from 'app/features/goods/parts/GoodsLine';
import { IconButton } from 'framework/ui-kit/IconButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import type { SheetLine } from '../lineSheet';
import { LineStepper } from './LineStepper';

/**
 * `extra` shows only on lines that can't be removed; otherwise an empty spacer takes its place
 * under the delete button.
 */
interface EditableLineProps extends Pick<ComponentProps<typeof GoodsLine>, 'price' | 'extra'> {
  line: SheetLine;
  /** What there is to tell besides. */
  facts?: ComponentProps<typeof GoodsLine>['facts'];
  onPress: () => void;
  /** Steps through the quantities, between `min` and `max`. */
  onStep?: (quantity: number) => void;
  /**
   * Both bounds matter only together with `onStep`. Left out, they become 0 and Infinity in
   * LineStepper.
   */
  min?: number;
  max?: number;
  onRemove?: () => void;
}

/** Goods in a form or a picker, with the pieces that were chosen of them. */
export const EditableLine = ({
  line,
  facts = [],
  extra,
  onStep,
  min,
  max,
  onRemove,
  ...goods
}: EditableLineProps) => (
  <View>
    <GoodsLine
      {...goods}
      name={line.name}
      image={line.image}
      priceLabel="参考价:"
      facts={[
        { label: '商品编码：', value: line.itemCode, wide: true },
        { label: '规格型号：', value: line.model, wide: true },
        !!line.deliveryDate && { label: '交货日期：', value: line.deliveryDate, wide: true },
        { label: '产 品 组：', value: line.productTeamName },
        { label: '单    位：', value: line.unitName ?? line.unit },
        ...facts,
      ]}
      extra={onRemove ? <View style={styles.besideRemove} /> : extra}
    />
    {onRemove && (
      <IconButton
        icon="antkeluoic_shanchu"
        label="删除"
        size={18}
        color={theme.color_primary}
        onPress={onRemove}
        style={styles.remove}
      />
    )}
    {onStep && (
      <View style={styles.stepper}>
        <LineStepper quantity={line.quantity} min={min} max={max} onStep={onStep} />
      </View>
    )}
  </View>
);

/**
 * The delete button is placed absolutely and takes no room in the layout, so the spacer has to
 * keep the corner free for it. Whoever moves or resizes the button has to adjust `besideRemove`
 * too.
 */
const styles = createStyles({
  stepper: { alignSelf: 'flex-end', marginRight: theme.padding, marginBottom: theme.padding },
  remove: { position: 'absolute', top: 0, right: 0 },
  // Leaves the name's end to the button.
  besideRemove: { width: theme.touch - theme.padding },
});
