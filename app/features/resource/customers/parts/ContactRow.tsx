/*
 * Draws one contact as a pressable radio option, with name and post on one line and the number
 * below. It holds no state: the radio mark, the border and the checked state given to screen
 * readers all follow isChosen, and a press does no more than call onPress. The parent has to
 * answer a press by passing a new isChosen.
 */
import { RadioButton } from 'app/components/form/RadioButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text, View } from 'react-native';
import type { ContractInfo } from '../../resourceTypes';

interface ContactRowProps {
  contact: ContractInfo;
  isChosen: boolean;
  onPress: () => void;
}

/** Somebody at a company or shop who may have brought the customer. */
export const ContactRow = ({ contact: { name, post, mobile }, isChosen, onPress }: ContactRowProps) => (
  <Pressable
    accessibilityRole="radio"
    accessibilityLabel={name}
    aria-checked={isChosen}
    onPress={onPress}
    style={({ pressed }) => [styles.row, isChosen && styles.chosen, pressed && styles.pressed]}
  >
    <RadioButton checked={isChosen} />
    <View style={styles.lines}>
      <Text style={styles.name}>
        {name}
        <Text style={styles.small}>{`  ${post ?? ''}`}</Text>
      </Text>
      <Text style={styles.small}>{mobile}</Text>
    </View>
  </Pressable>
);

/**
 * The row applies these in the order row, chosen, pressed, and later entries win, so chosen
 * replaces the border colour of row but keeps its width.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: theme.touch,
    marginTop: 8,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: theme.border_color_base,
    borderRadius: theme.radius,
  },
  chosen: { borderColor: theme.brand_primary, backgroundColor: theme.fill_gold },
  pressed: { opacity: 0.6 },
  lines: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  small: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
});
