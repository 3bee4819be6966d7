/*
 * Shows the purchaser and the receiver of an order on one card, and in a comparison colours what
 * differs. The card turns the order into two persons of the same shape, so one Person component
 * draws both, each with its earlier data when comparing. A press handler changes more than the
 * card: it adds an arrow, and the phone numbers become plain text. ReceiverCard reuses Person for
 * a single receiver without comparison.
 */
import { isChanged } from 'app/components/record/isChanged';
import { PhoneLink } from 'app/components/record/PhoneLink';
import { TapArea } from 'app/components/TapArea';
import { AddressStripe } from 'app/images/AddressStripe';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import type { OrderDraft, RetailOrderReceiver } from '../orderTypes';
import { customerOf, receiverOf } from '../receiver';
import { type RecordProps, readRecord } from './compare';

/**
 * Type 1 means that the order names a receiver of its own; a missing type counts as none.
 */
const hasReceiver = ({ receiverInfoType }: OrderDraft) => receiverInfoType === 1;

interface CustomerInfoCardProps extends RecordProps {
  /** Makes the whole card a button; then its numbers don't dial. */
  onPress?: () => void;
}

/** Who bought the goods and who receives them. */
export function CustomerInfoCard({ from, to = {}, isDiff, onPress }: CustomerInfoCardProps) {
  const { shown } = readRecord({ from, to, isDiff });
  // True when a receiver was added or dropped. If the order had type 1 before and has no type now,
  // true !== false marks the whole receiver block, even fields whose text happens to be equal.
  const isOther = isDiff && hasReceiver(from) !== hasReceiver(to);
  return (
    <TapArea onPress={onPress} style={styles.card}>
      <Person
        title="客户信息"
        person={customerOf(shown)}
        was={isDiff ? customerOf(from) : undefined}
        isPlain={!!onPress}
      />
      <Person
        title="收货人信息"
        person={receiverOf(shown)}
        was={isDiff ? receiverOf(from) : undefined}
        isOther={isOther}
        isPlain={!!onPress}
      />
      {onPress && (
        <View style={styles.arrow}>
          <Svg type="antright" size={16} color={theme.gray} />
        </View>
      )}
      <AddressStripe />
    </TapArea>
  );
}

/** Who receives goods that were sent. */
export const ReceiverCard = (receiver: Pick<PersonProps, 'title' | 'person'>) => (
  <View style={styles.card}>
    <Person {...receiver} />
    <AddressStripe />
  </View>
);

interface PersonProps {
  title: string;
  person: RetailOrderReceiver;
  /** In a comparison: the data before. What differs is marked. */
  was?: RetailOrderReceiver;
  /** Somebody else is named now: all of it is marked. */
  isOther?: boolean;
  /** Numbers are mere text. */
  isPlain?: boolean;
}

function Person({ title, person, was, isOther, isPlain }: PersonProps) {
  // Without earlier data and without isOther nothing is marked, so the same function serves plain
  // display. The changed style stands last so that its colour wins over that of the text style.
  const style = (field: keyof RetailOrderReceiver) => [
    styles.text,
    (isOther || (was && isChanged(was, person, field))) && styles.changed,
  ];
  const { receiverCity, receiverRegion, receiverBackupContract } = person;
  // Drops empty parts, and the region when it has the same name as the city. With province 广东省,
  // city 东莞市, region 东莞市 and address 长安路1号 the line reads 广东省 东莞市 长安路1号.
  const address = addressFields.filter(
    (field) => person[field] && (field !== 'receiverRegion' || receiverRegion !== receiverCity),
  );
  // On a pressable card a number must not be a link of its own, or touching it would dial instead
  // of opening the card.
  const number = (field: 'receiverContract' | 'receiverBackupContract') =>
    isPlain ? (
      <Text style={[style(field), styles.plain]}>{person[field]}</Text>
    ) : (
      <PhoneLink number={person[field]} style={style(field)} />
    );
  // The slash and the second number appear together, only if there is a backup number. Spaces in
  // the address depend on the index in the filtered list, so the first part present has none
  // before it, whichever it is.
  return (
    <View style={[styles.person, isPlain && styles.besideArrow]}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.contact}>
        <Text style={[style('receiverName'), styles.name]}>{person.receiverName}</Text>
        {number('receiverContract')}
        {!!receiverBackupContract && <Text style={styles.text}>/</Text>}
        {!!receiverBackupContract && number('receiverBackupContract')}
      </View>
      <Text style={styles.text}>
        {address.map((field, index) => (
          <Text key={field} style={style(field)}>{`${index ? ' ' : ''}${person[field]}`}</Text>
        ))}
      </Text>
    </View>
  );
}

/**
 * The order here is the order on screen. The const assertion keeps the names as literal types, so
 * they can index a person.
 */
const addressFields = [
  'receiverProvince',
  'receiverCity',
  'receiverRegion',
  'receiverAddress',
  'receiverDoorplate',
] as const;

/**
 * The arrow is 16 wide and stands 12 from the right edge, taking up 28; the right padding of 40 on
 * a person keeps another 12 free, so long text does not run under it.
 */
const styles = createStyles({
  card: {
    marginBottom: theme.margin,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
    overflow: 'hidden',
  },
  person: { paddingHorizontal: theme.padding, paddingTop: 12, paddingBottom: 10 },
  besideArrow: { paddingRight: 40 },
  arrow: { position: 'absolute', right: 12, top: 0, bottom: 0, justifyContent: 'center' },
  plain: { marginVertical: 4 },
  title: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  contact: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  name: { flexShrink: 1 },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  changed: { color: theme.error },
});
