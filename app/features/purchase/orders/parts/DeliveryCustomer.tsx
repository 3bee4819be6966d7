/*
 * Shows the end customer of an express order as a card, or a placeholder to add one, or nothing.
 * Whether `onChange` is given decides if it can be edited: a tap then opens the customer page with
 * the present values, and `onChange` travels along as its `onSave`. The component keeps no copy,
 * so a new customer appears once the caller passes it in.
 */
import { DashSection } from 'app/components/DashSection';
import { addressLine } from 'app/components/record/address';
import { TapArea } from 'app/components/TapArea';
import { AddressStripe } from 'app/images/AddressStripe';
import { router } from 'app/router/router';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import type { CustomerDeliveryInfo } from '../purchaseOrderTypes';

interface DeliveryCustomerProps {
  customer: CustomerDeliveryInfo;
  onChange?: (customer: CustomerDeliveryInfo) => void;
}

/** Whom an order goes to by express; with `onChange` a tap lets the user fill it in. */
export function DeliveryCustomer({ customer, onChange }: DeliveryCustomerProps) {
  // Stays undefined without `onChange`, which turns off the tap and the arrow together and leaves
  // the card read-only.
  const edit = onChange && (() => router.push('QXCustomer', { customer, onSave: onChange }));
  const { receiverName, receiverMobile, receiverBackupMobile, remark } = customer;
  // The name alone decides whether there is a customer: one with a phone or address but no name
  // still counts as not filled in.
  if (!receiverName) return edit ? <DashSection title="添加客户" onPress={edit} /> : null;
  return (
    <TapArea onPress={edit} style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.title}>收货信息</Text>
          <Text style={styles.text}>
            {[receiverName, receiverMobile, receiverBackupMobile && `/ ${receiverBackupMobile}`]
              .filter(Boolean)
              .join(' ')}
          </Text>
          <Text style={styles.text}>
            {addressLine({
              province: customer.receiverProvince,
              city: customer.receiverCity,
              region: customer.receiverRegion,
              address: customer.receiverDetailAddress,
            })}
          </Text>
          {!!remark && <Text style={styles.text} numberOfLines={3}>{`备注 ${remark}`}</Text>}
        </View>
        {edit && <Svg type="antright" size={16} color={theme.gray} />}
      </View>
      <AddressStripe />
    </TapArea>
  );
}

/**
 * The card's `overflow: 'hidden'` clips the address stripe, which has no padding around it, to the
 * rounded corners.
 */
const styles = createStyles({
  card: {
    marginBottom: theme.margin,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: theme.padding },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
});
