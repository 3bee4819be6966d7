import { Stamp, type StampName } from 'app/images/Stamp';
import { createStyles, rem } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Fact } from './Fact';
import type { RecordRow } from './RecordSection';

interface RecordHeaderProps {
  /** A false one is left out. */
  rows: readonly ((RecordRow & { extra?: ReactNode }) | false)[];
  /** How the record stands, over the right side. */
  stamp?: StampName;
}

/** The stamp begins below the first row, and ends above the fifth. */
const isBesideStamp = (place: number) => place > 0 && place < 4;

/** The card at the top of a record: what it is, where it comes from and how it stands. Labels bring their colon. */
export const RecordHeader = ({ rows, stamp }: RecordHeaderProps) => (
  <View style={styles.card}>
    <View style={styles.rows}>
      {rows
        .filter((row) => !!row)
        .map((row, place) => (
          <View key={row.label} style={stamp && isBesideStamp(place) && styles.besideStamp}>
            <Fact look="line" label={row.label} color={row.color} extra={row.extra}>
              {row.value}
            </Fact>
          </View>
        ))}
    </View>
    {stamp && (
      <View style={styles.stamp}>
        <Stamp name={stamp} size={rem(100)} />
      </View>
    )}
  </View>
);

const styles = createStyles({
  card: {
    marginBottom: theme.margin,
    padding: theme.padding,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  rows: { gap: 8 },
  besideStamp: { paddingRight: 100 },
  stamp: { position: 'absolute', top: 30, right: 6, pointerEvents: 'none' },
});
