/*
 * Lets the customer choose an installation day from a date picker and a time slot from radio
 * buttons. The chosen values live with the parent: they come in as props and go out through
 * `onChange`, while the component itself keeps only whether the picker is open.
 */
import dayjs from 'dayjs';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { Divider } from '../Divider';
import { FloatingLabelInput } from '../FloatingLabelInput';
import { ModelPopupDatePicker } from '../ModelPopupDatePicker';
import { RadioButton } from '../RadioButton';
import { bookTimeSlots } from './bookTime';

export interface BookTimeWish {
  /** "YYYY-MM-DD" */
  bookDay?: string;
  /** A slot's code; anything else is none. */
  bookSlot: string;
}

interface BookTimeFieldsProps extends BookTimeWish {
  /**
   * Carries just the field that changed, so the parent has to merge it into the wish it holds.
   */
  onChange: (change: Partial<BookTimeWish>) => void;
}

/** The day and the part of it on which the customer wants the goods installed: from tomorrow, this year. */
export function BookTimeFields({ bookDay, bookSlot, onChange }: BookTimeFieldsProps) {
  const [picking, setPicking] = useState(false);
  // Zero-padded year, month and day sort as text in order of time, which is why the days below can
  // be compared with `>`. A `bookDay` of tomorrow or earlier, or none, makes the picker open at
  // tomorrow.
  const tomorrow = dayjs().add(1, 'day').format('YYYY-MM-DD');
  // On 31 December tomorrow is 1 January, past this day; `maxDate` then becomes tomorrow, so that
  // the range still holds one day.
  const yearEnd = dayjs().endOf('year').format('YYYY-MM-DD');
  return (
    <>
      <FloatingLabelInput
        holderText="期望安装日期"
        textValue={bookDay}
        triggerFunction={() => setPicking(true)}
        needArrow
      />
      <Divider />
      <FloatingLabelInput
        holderText="期望安装时间"
        customContent={
          <View style={styles.slots} accessibilityRole="radiogroup">
            {bookTimeSlots.map(({ code, label }) => (
              <Pressable
                key={code}
                accessibilityRole="radio"
                aria-checked={bookSlot === code}
                onPress={() => onChange({ bookSlot: code })}
                style={styles.slot}
              >
                <RadioButton checked={bookSlot === code} />
                <Text style={styles.text}>{label}</Text>
              </Pressable>
            ))}
          </View>
        }
      />
      <ModelPopupDatePicker
        visible={picking}
        defaultValue={bookDay && bookDay > tomorrow ? bookDay : tomorrow}
        minDate={tomorrow}
        maxDate={yearEnd > tomorrow ? yearEnd : tomorrow}
        onClose={() => setPicking(false)}
        onOk={(date) => {
          setPicking(false);
          // Brought into the same format as `tomorrow`, on which the comparison for `defaultValue`
          // relies.
          onChange({ bookDay: dayjs(date).format('YYYY-MM-DD') });
        }}
      />
    </>
  );
}

/**
 * The negative margin takes 22 off the height that the slots, each `theme.touch` high, claim in
 * the row.
 */
const styles = createStyles({
  // The finger's areas reach into the row's own margins.
  slots: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: -11 },
  slot: { flexDirection: 'row', alignItems: 'center', gap: 8, height: theme.touch },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
});
