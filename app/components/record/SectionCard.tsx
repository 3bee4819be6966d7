/*
 * Draws a card with a title bar and, below it, the children. The bar holds the label, an optional
 * amount and, at the right, either a list of buttons or one free element. Without content the body
 * and the line under the title both go.
 */
import { yuan } from 'app/components/formatMoney';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Children, Fragment, type ReactNode } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';

interface Operation {
  /**
   * Also the React key, so the buttons of one card need different texts.
   */
  text: string;
  icon?: string;
  onPress?: () => void;
}

interface SectionCardProps {
  label: string;
  /** Stands after the label; 0 and an empty text don't. */
  totalPrice?: number | string;
  /** Buttons at the right of the title. */
  operations?: readonly Operation[];
  /** What stands at the right of the title in place of buttons. */
  operation?: ReactNode;
  /**
   * Comes after the card's own look and so overrides it, such as its bottom margin.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * For the box around the children, which exists only when there is content.
   */
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The titled white card in which details and forms group their fields. */
export function SectionCard({
  label,
  totalPrice,
  operations,
  operation,
  style,
  contentStyle,
  children,
}: SectionCardProps) {
  // `toArray` drops null, undefined and booleans, so a child like `false && <X />` counts as
  // nothing. An element counts even if it draws nothing itself.
  const hasContent = Children.toArray(children).length > 0;
  // `operation` shows only when `operations` is undefined or null: an empty list still wins and
  // leaves the right side bare. Rules stand between buttons, so the first has none before it.
  return (
    <View style={[styles.card, style]}>
      <View style={[styles.title, hasContent && styles.line]}>
        <View style={styles.mark} />
        <Text style={styles.label} numberOfLines={1} accessibilityRole="header">
          {label}
        </Text>
        {!!totalPrice && <Text style={styles.total}>{yuan(totalPrice)}</Text>}
        <View style={styles.right}>
          {operations?.map((button, index) => (
            <Fragment key={button.text}>
              {index > 0 && <View style={styles.rule} />}
              <OperationButton {...button} />
            </Fragment>
          )) ?? operation}
        </View>
      </View>
      {hasContent && <View style={contentStyle}>{children}</View>}
    </View>
  );
}

/**
 * The icon is optional; the text always shows.
 */
const OperationButton = ({ text, icon, onPress }: Operation) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    {icon && <Svg type={icon} size={12} color={theme.brown} />}
    <Text style={styles.buttonText}>{text}</Text>
  </Pressable>
);

/**
 * Buttons are as tall as the title's least height, so adding them doesn't make the bar grow. The
 * label may shrink to one cut line, which leaves room for what stands at its right.
 */
const styles = createStyles({
  card: {
    width: '100%',
    marginBottom: theme.margin,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: theme.touch,
    paddingHorizontal: theme.padding,
  },
  line: { borderBottomWidth: theme.border_width_md, borderBottomColor: theme.border_color_base },
  mark: { width: 4, height: 12, marginRight: 8, borderRadius: 1, backgroundColor: theme.color_primary },
  label: {
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    color: theme.color_text_primary,
  },
  total: { marginLeft: 10, fontSize: 14, lineHeight: 20, color: theme.brown },
  right: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingLeft: theme.padding,
  },
  rule: { width: 1, height: 20, marginHorizontal: 12, backgroundColor: theme.border_color_base },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    minWidth: theme.touch,
    height: theme.touch,
  },
  pressed: { opacity: 0.6 },
  buttonText: { fontSize: 14, lineHeight: 20, color: theme.brown },
});
