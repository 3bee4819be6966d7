/*
 * Shows one icon button for each way of drawing the trend, as a radio group. It keeps no state:
 * the parent passes the chosen form and gets the pressed one back, so the highlight moves only
 * once the parent passes the new value.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, View } from 'react-native';
import type { TrendForm } from '../charts';

/**
 * The order here is the order of the buttons. The icons have no text beside them, so the label is
 * what a screen reader reads out.
 */
const forms: { form: TrendForm; icon: string; label: string }[] = [
  { form: 'line', icon: 'antlineChart', label: '折线图' },
  { form: 'area', icon: 'antareachart', label: '面积图' },
  { form: 'bars', icon: 'antbarschart', label: '柱状图' },
];

interface TrendFormsProps {
  chosen: TrendForm;
  onChange: (form: TrendForm) => void;
}

/** How the trend is drawn. */
export const TrendForms = ({ chosen, onChange }: TrendFormsProps) => (
  <View style={styles.row} accessibilityRole="radiogroup" accessibilityLabel="图表形式">
    {forms.map(({ form, icon, label }) => (
      <Pressable
        key={form}
        accessibilityRole="radio"
        accessibilityLabel={label}
        aria-checked={form === chosen}
        onPress={() => onChange(form)}
        style={[styles.button, form === chosen && styles.chosen]}
      >
        <Svg type={icon} size={18} color={form === chosen ? theme.white : theme.gray} />
      </Pressable>
    ))}
  </View>
);

const styles = createStyles({
  row: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: theme.border_width_md,
    borderColor: theme.border_color_base,
    borderRadius: theme.radius,
  },
  button: { width: theme.touch, height: theme.touch, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: theme.brand_primary },
});
