/*
 * Shows the chosen range and the sort orders of `leadList` in a bar above the rows, and dispatches
 * every change back to that list. The choice itself lives in the model; only whether the range
 * menu is open is kept here. A press on the first column opens or shuts the menu, while a press on
 * a sort column flips that order at once. The rows stay mounted below the menu.
 */
import { dispatch, useModel } from 'app/state/model';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useDialog } from 'framework/ui-kit/useDialog';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { leadList } from '../leads';

/** Which leads are shown, and in which order. The ranges open over the rows, its children. */
export function LeadBar({ children }: { children: ReactNode }) {
  // `tab` is an index into `leadList.tabs`, and `filters` holds a value under each filter's key.
  const { tab, filters } = useModel(leadList, ({ choice }) => choice);
  const [isOpen, setIsOpen] = useState(false);
  // The ref goes to the overlay below, which is mounted only while the menu is open.
  const menu = useDialog(isOpen, () => setIsOpen(false));
  // Ranges and orders both go through here, so that a press on a sort column also shuts a menu
  // that stands open. The bar isn't covered by the menu and can be pressed all the while.
  const choose = (change: Parameters<typeof leadList.choose>[0]) => {
    setIsOpen(false);
    dispatch(leadList.choose(change));
  };

  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.column}
        >
          <Text style={[styles.text, isOpen && styles.active]}>{leadList.tabs[tab]?.text}</Text>
          <Svg
            type={isOpen ? 'antcaretup' : 'antcaretdown'}
            size={10}
            color={isOpen ? theme.brand_primary : theme.gray}
          />
        </Pressable>
        {leadList.filters.map((order) => {
          // A filter of another kind has no two directions to flip, so it gets no column. The
          // check also narrows the type for the lines below.
          if (order.kind !== 'radio') return null;
          const { key, label } = order;
          // Anything but 'asc' is shown as descending. With orderByTime and orderByLevel both
          // 'desc', a press on the first sends orderByTime 'asc' and, through the spread,
          // orderByLevel 'desc' again; without the spread the change would name one order only.
          const isUp = filters[key] === 'asc';
          return (
            <Pressable
              key={key}
              accessibilityRole="button"
              accessibilityLabel={`${label}${isUp ? '升序' : '降序'}`}
              onPress={() => choose({ filters: { ...filters, [key]: isUp ? 'desc' : 'asc' } })}
              style={[styles.column, styles.next]}
            >
              <Text style={styles.text}>{label}</Text>
              <View>
                <Svg type="antcaretup" size={9} color={isUp ? theme.brand_primary : theme.lightgray} />
                <Svg type="antcaretdown" size={9} color={isUp ? theme.lightgray : theme.brand_primary} />
              </View>
            </Pressable>
          );
        })}
      </View>
      <View style={styles.page}>
        {children}
        {isOpen && (
          <View ref={menu} style={StyleSheet.absoluteFill}>
            <Pressable
              accessibilityLabel="关闭"
              tabIndex={-1}
              onPress={() => setIsOpen(false)}
              style={[StyleSheet.absoluteFill, styles.mask]}
            />
            <View accessibilityRole="radiogroup" style={styles.menu}>
              {leadList.tabs.map(({ text }, index) => (
                <Pressable
                  key={text}
                  accessibilityRole="radio"
                  aria-checked={index === tab}
                  onPress={() => choose({ tab: index })}
                  style={({ pressed }) => [
                    styles.option,
                    index > 0 && styles.line,
                    pressed && styles.pressed,
                  ]}
                >
                  <Text style={[styles.text, index === tab && styles.active]}>{text}</Text>
                  {index === tab && (
                    <Svg type="antkeluoic_duoxuanFill" size={18} color={theme.brand_primary} />
                  )}
                </Pressable>
              ))}
            </View>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * `page` serves twice: for the whole and for the area below the bar. The menu fills the nearest
 * view around it, which is the second, and so it covers the rows but leaves the bar free.
 */
const styles = createStyles({
  page: { flex: 1 },
  bar: {
    flexDirection: 'row',
    marginHorizontal: theme.margin,
    marginBottom: 4,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  column: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: theme.touch,
  },
  next: { borderLeftWidth: theme.border_width_md, borderLeftColor: theme.border_color_base },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  active: { color: theme.brown },
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  menu: { backgroundColor: theme.white },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: 24,
  },
  line: { borderTopWidth: theme.border_width_md, borderTopColor: theme.border_color_base },
  pressed: { backgroundColor: theme.fill_field },
});
