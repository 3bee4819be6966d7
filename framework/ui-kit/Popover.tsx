/*
 * Opens a menu in the place of the trigger that was pressed and reports the chosen row's value. A
 * press measures the trigger in the window, and the measured place is the only state: while it is
 * set, the menu is drawn through the portal. The rows reach their owner by a context, provided
 * inside the portal because what is drawn there does not see contexts from around the popover.
 */
import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Portal } from './Portal';
import { createStyles } from './styles';
import { theme } from './theme';
import { useDialog } from './useDialog';

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Row<Value> = (props: { value: Value; children: ReactNode }) => ReactNode;

interface PopoverProps<Value> {
  /** What the menu opens from; it stays where it is. */
  triggerComponent: ReactNode;
  /** What the trigger does, for screen readers. */
  label?: string;
  /** The menu, built of the rows that it is given. */
  overlay: (Item: Row<Value>) => ReactNode;
  onSelect: (value: Value) => void;
}

/** A menu under the button that opens it. */
export function Popover<Value>({ triggerComponent, label, overlay, onSelect }: PopoverProps<Value>) {
  // The inner view is measured, not the pressable, so the menu is placed by what the trigger
  // draws.
  const trigger = useRef<View>(null);
  const [place, setPlace] = useState<Place>();
  const close = () => setPlace(undefined);
  // Closes before it reports. The context cannot carry the type parameter, so the value passes as
  // unknown; the cast leans on the rows being typed by the overlay's argument.
  const choose = (value: unknown) => {
    close();
    onSelect(value as Value);
  };
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-expanded={!!place}
        onPress={() =>
          trigger.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }))
        }
        style={styles.trigger}
      >
        <View ref={trigger} collapsable={false}>
          {triggerComponent}
        </View>
      </Pressable>
      {place && (
        <Portal>
          <Choose value={choose}>
            <Menu place={place} onClose={close}>
              {overlay(Item)}
            </Menu>
          </Choose>
        </Portal>
      )}
    </>
  );
}

/**
 * Outside a provider a row's press does nothing.
 */
const Choose = createContext<(value: unknown) => void>(() => {});

/**
 * A bare string gets its own text element, as React Native draws no strings directly in a view;
 * other children style themselves.
 */
function Item({ value, children }: { value: unknown; children: ReactNode }) {
  const choose = useContext(Choose);
  return (
    <Pressable
      accessibilityRole="menuitem"
      onPress={() => choose(value)}
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    >
      {typeof children === 'string' ? <Text style={styles.text}>{children}</Text> : children}
    </Pressable>
  );
}

interface MenuProps {
  place: Place;
  onClose: () => void;
  children: ReactNode;
}

function Menu({ place, onClose, children }: MenuProps) {
  const layer = useDialog(true, onClose);
  const window = useWindowDimensions();

  // It begins at the trigger's outer edge, so that there is room for it.
  const middle = place.x + place.width / 2;
  const right = window.width - place.x - place.width;
  // In a window 400 wide, a trigger at x 340 with width 40 has its middle at 360, so the menu is
  // fixed 20 from the right edge. One at x 4 has it at 24, and the menu starts at 8, the least
  // distance from either side.
  const edge = middle > window.width / 2 ? { right: Math.max(right, 8) } : { left: Math.max(place.x, 8) };
  const top = place.y + place.height;
  return (
    <View ref={layer} style={StyleSheet.absoluteFill}>
      <Pressable accessibilityLabel="关闭" tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />
      <View accessibilityRole="menu" style={[styles.menu, edge, { top: top + ARROW }]}>
        {children}
      </View>
      <View style={[styles.arrow, { top, left: middle - ARROW }]} />
    </View>
  );
}

/**
 * Half the arrow's width and its full height: it is a box of borders alone, and the menu starts
 * this far below the trigger to leave room for it.
 */
const ARROW = 5;

const styles = createStyles({
  // However wide the place, the menu hangs from what is drawn there.
  trigger: { flexDirection: 'row' },
  menu: {
    position: 'absolute',
    minWidth: 120,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
  arrow: {
    position: 'absolute',
    borderWidth: ARROW,
    borderTopWidth: 0,
    borderColor: theme.transparent,
    borderBottomColor: theme.white,
  },
  item: { minHeight: theme.touch, justifyContent: 'center', paddingHorizontal: 16 },
  pressed: { backgroundColor: theme.fill_field },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_base },
});
