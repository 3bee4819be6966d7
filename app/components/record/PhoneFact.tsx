import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import { Fact } from './Fact';
import { canDial, PhoneLink } from './PhoneLink';

/** A row with a phone number, which a tap dials; a chat account is mere text. */
export const PhoneFact = ({ label, number }: { label: string; number?: string }) =>
  canDial(number) ? (
    <Fact
      label={label}
      extra={
        <View style={styles.area}>
          <PhoneLink number={number} style={styles.number} />
        </View>
      }
    />
  ) : (
    <Fact label={label}>{number || '-'}</Fact>
  );

const styles = createStyles({
  // The finger's area reaches into the row's own margins.
  area: { flexShrink: 1, marginVertical: -12 },
  number: { fontSize: 14, lineHeight: 20, color: theme.brown },
});
