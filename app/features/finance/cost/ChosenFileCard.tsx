/*
 * Shows a chosen case file with a field for the amount applied for and the balance left
 * afterwards. The card keeps nothing itself: typed text goes up through onAmount and returns in
 * the file, from which restOf works out the rest. The amount is typed without a sign; the label
 * shows a minus when the balance is negative, and appliedOf puts that sign on the number.
 */
import { starred } from 'app/components/form/starred';
import { yuan } from 'app/components/formatMoney';
import { ListCard } from 'app/components/lists/ListCard';
import { FactGrid } from 'app/components/record/FactGrid';
import { dayOf } from 'framework/core/day';
import { IconButton } from 'framework/ui-kit/IconButton';
import { InputItem } from 'framework/ui-kit/InputItem';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import { type ChosenFile, isApplied, restOf } from './application';

interface ChosenFileCardProps {
  file: ChosenFile;
  /**
   * Gets the text as typed. It is turned into a decimal only when it is reckoned with.
   */
  onAmount: (amount: string) => void;
  onRemove: () => void;
}

/** A case file of an application, with how much of its balance is applied for. */
export function ChosenFileCard({ file, onAmount, onRemove }: ChosenFileCardProps) {
  // With a sum of -80 and an amount of 30, the label ends in a minus and the rest is -80 - (-30) =
  // -50. With a sum of 0 the field is locked and isApplied is false whatever the amount, so the
  // field's rule isn't met while the file is in the application. Until something is typed, the
  // rest stays blank.
  const { order, sum, amount = '' } = file;
  return (
    <ListCard
      title={`内部订单号：${order}`}
      extra={
        <IconButton
          icon="antkeluoic_shanchu"
          label={`删除${order}`}
          size={18}
          color={theme.gray}
          onPress={onRemove}
          style={styles.remove}
        />
      }
    >
      <FactGrid
        facts={[
          { label: '内部订单类型：', value: file.orderType },
          { label: '外部订单号：', value: file.outOrder },
          { label: '结案文件：', value: file.remark, wide: true },
          { label: '结案日期：', value: dayOf(file.endat) },
          { label: '期末余额：', value: yuan(sum) },
        ]}
      />
      <View style={styles.line}>
        <Text style={[styles.label, styles.beside]}>{starred(`申请金额：${sum < 0 ? '-' : ''}`, true)}</Text>
        <View style={styles.input}>
          <InputItem
            type="money"
            accessibilityLabel={`申请金额 ${order}`}
            placeholder={sum ? '请输入申请金额' : '余额为0，不能申请'}
            editable={sum !== 0}
            fieldProps={{
              name: `amount ${order}`,
              initialValue: amount,
              rules: [{ validator: () => isApplied(file), message: '申请费用不能为空' }],
            }}
            value={amount}
            onChangeText={onAmount}
            notNumber="请输入正值"
          />
        </View>
      </View>
      <Text style={styles.label}>
        抵充后余额：<Text style={styles.rest}>{amount && yuan(restOf(file))}</Text>
      </Text>
    </ListCard>
  );
}

const styles = createStyles({
  remove: { marginVertical: -12, marginRight: -theme.padding },
  line: { flexDirection: 'row' },
  // As high as the input.
  beside: { lineHeight: 44 },
  label: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  input: { flex: 1, minWidth: 0 },
  rest: { color: theme.color_text_primary },
});
