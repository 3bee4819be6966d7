/*
 * Shows the customer and the receiver of an order as two blocks of the same shape. `customerOf`
 * and `receiverOf` bring both into one record type, so `Person` can draw either of them. In a
 * comparison each block also gets the person from before and colours the fields that differ.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import { AddressStripe } from '../../images/AddressStripe';
import type { OrderDraft, RetailOrderReceiver } from '../../services/orderTypes';
import { isChanged, type RecordProps, readRecord } from './compare';
import { PhoneLink } from './PhoneLink';
import { customerOf, receiverOf } from './receiver';

/**
 * Any other value, a missing one included, counts as no receiver of its own.
 */
const hasReceiver = ({ receiverInfoType }: OrderDraft) => receiverInfoType === 1;

/** Who bought the goods and who receives them. */
export function CustomerInfoCard({ from, to = {}, isDiff }: RecordProps) {
  const { shown } = readRecord({ from, to, isDiff });
  // If the order had type 1 before and hasn't now, or the reverse, the whole receiver block is
  // marked, even a phone number that happens to be equal.
  const isOther = isDiff && hasReceiver(from) !== hasReceiver(to);
  return (
    <View style={styles.card}>
      <Person title="客户信息" person={customerOf(shown)} was={isDiff ? customerOf(from) : undefined} />
      <Person
        title="收货人信息"
        person={receiverOf(shown)}
        was={isDiff ? receiverOf(from) : undefined}
        isOther={isOther}
      />
      <AddressStripe />
    </View>
  );
}

interface PersonProps {
  title: string;
  person: RetailOrderReceiver;
  /** In a comparison: the data before. What differs is marked. */
  was?: RetailOrderReceiver;
  /** Somebody else is named now: all of it is marked. */
  isOther?: boolean;
}

function Person({ title, person, was, isOther }: PersonProps) {
  // `isChanged` takes null, an empty string and a missing value as the same, so going from null to
  // '' marks nothing. Without `was` and `isOther` the text stays grey.
  const style = (field: keyof RetailOrderReceiver) => [
    styles.text,
    (isOther || (was && isChanged(was, person, field))) && styles.changed,
  ];
  const { receiverCity, receiverRegion, receiverBackupContract } = person;
  // Leaves out empty parts, and the region when it repeats the city: province A, city B, region B
  // and address C read "A B C".
  const address = addressFields.filter(
    (field) => person[field] && (field !== 'receiverRegion' || receiverRegion !== receiverCity),
  );
  return (
    <View style={styles.person}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.contact}>
        <Text style={[style('receiverName'), styles.name]}>{person.receiverName}</Text>
        <PhoneLink number={person.receiverContract} style={style('receiverContract')} />
        {!!receiverBackupContract && <Text style={styles.text}>/</Text>}
        <PhoneLink number={receiverBackupContract} style={style('receiverBackupContract')} />
      </View>
      <Text style={styles.text} numberOfLines={3}>
        {address.map((field, index) => (
          <Text key={field} style={style(field)}>{`${index ? ' ' : ''}${person[field]}`}</Text>
        ))}
      </Text>
    </View>
  );
}

/**
 * The address is shown in this order. `as const` keeps the names as literal types, so they can
 * index the receiver's record.
 */
const addressFields = [
  'receiverProvince',
  'receiverCity',
  'receiverRegion',
  'receiverAddress',
  'receiverDoorplate',
] as const;

const styles = createStyles({
  card: {
    marginBottom: theme.margin,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
    overflow: 'hidden',
  },
  person: { paddingHorizontal: theme.padding, paddingTop: 12, paddingBottom: 4 },
  title: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  contact: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  name: { flexShrink: 1 },
  text: { fontSize: 14, lineHeight: 20, color: theme.gray },
  changed: { color: theme.error },
});
