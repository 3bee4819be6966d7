/*
 * Shows a start and an end day in one form row and lets the user change either through a single
 * shared picker. A press on a day notes which side is meant, and `take` checks the chosen day
 * against the other side before `onChange` gets it. The days themselves stay with the caller.
 */
import { dayOf, type Moment, today } from 'framework/core/day';
import type { Problem } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { ModelPopupDatePicker } from '../pickers/ModelPopupDatePicker';
import { FloatingLabelInput } from './FloatingLabelInput';
import { RowText } from './RowText';

interface DeliveryDays {
  deliveryStrAt?: Moment | null;
  deliveryEndAt?: Moment | null;
}

/**
 * A change carries one side only, so the caller merges it with the day it already has.
 */
interface DeliveryWindowProps extends DeliveryDays {
  /** Days are chosen as "YYYY-MM-DD". */
  onChange: (change: { deliveryStrAt: string } | { deliveryEndAt: string }) => void;
  /** Without a start the end can't be chosen yet. */
  startFirst?: boolean;
  /** See `FloatingLabelInput`. */
  missing?: Problem;
}

/** The days between which the goods are delivered. */
export function DeliveryWindow({
  deliveryStrAt,
  deliveryEndAt,
  onChange,
  startFirst,
  missing,
}: DeliveryWindowProps) {
  // `ofEnd` says whose day the picker is choosing. With `startFirst` and no start yet, a press on
  // the end sets it to false, so the picker asks for the start instead.
  const [picker, setPicker] = useState({ visible: false, ofEnd: false });
  const [start, end] = [dayOf(deliveryStrAt), dayOf(deliveryEndAt)];
  const { ofEnd } = picker;
  // `ofEnd` is kept on closing, since the picker's default day depends on it and would otherwise
  // jump from the end to the start.
  const close = () => setPicker({ visible: false, ofEnd });

  // Closes first, so a refused day leaves the picker shut and the old days unchanged. `ofEnd` is
  // still this render's value after `close`.
  const take = (day: string) => {
    close();
    if (ofEnd) {
      // Days are compared as text, which follows the calendar for "YYYY-MM-DD": "2024-09-30" <
      // "2024-10-01". Equal days pass, so a window may be a single day.
      if (start && day < start) return Toast.info('结束时间不能在起始时间前');
      return onChange({ deliveryEndAt: day });
    }
    if (end && day > end) return Toast.info('起始时间不能在结束时间后');
    onChange({ deliveryStrAt: day });
  };

  return (
    <>
      <FloatingLabelInput
        holderText="送货时间"
        missing={missing}
        customContent={
          <View style={styles.days}>
            <Day day={start} hint="起始时间" onPress={() => setPicker({ visible: true, ofEnd: false })} />
            <View style={styles.to} />
            <Day
              day={end}
              hint="结束时间"
              onPress={() => setPicker({ visible: true, ofEnd: !!start || !startFirst })}
            />
          </View>
        }
      />
      <ModelPopupDatePicker
        visible={picker.visible}
        defaultValue={(ofEnd && end) || start}
        minDate={today()}
        onClose={close}
        onOk={take}
      />
    </>
  );
}

/**
 * The hint stays in the spoken label once a day is set, as the day alone wouldn't tell start from
 * end.
 */
const Day = ({ day, hint, onPress }: { day?: string; hint: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={day ? `${hint} ${day}` : hint}
    onPress={onPress}
    style={({ pressed }) => [styles.day, pressed && styles.pressed]}
  >
    <RowText isHint={!day}>{day ?? hint}</RowText>
  </Pressable>
);

const styles = createStyles({
  // The finger's areas reach into the row's own margins.
  days: { flexDirection: 'row', alignItems: 'center', gap: 16, marginVertical: -12 },
  day: { minWidth: 100, height: theme.touch, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  to: { width: 16, height: 1, backgroundColor: theme.gray },
});
