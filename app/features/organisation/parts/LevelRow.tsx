/*
 * Draws one line of a list: a pressable area and, when `onEdit` is given, an edit button beside
 * it. Whether `mobile` is undefined decides the kind of row: without it there is a folder and a
 * single line of text, with it an initial and a second line. The arrow at the end needs both a
 * missing `mobile` and a missing `onEdit`. The row holds no state, so what a press does lies with
 * the caller.
 */
import { Initial } from 'app/components/record/Initial';
import { phrase } from 'framework/core/phrase';
import { IconButton } from 'framework/ui-kit/IconButton';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text, View } from 'react-native';

interface LevelRowProps {
  name: string;
  /** Only of employees; a department shows a folder in place of its initial. */
  mobile?: string;
  /**
   * Stays active while the edit icon shows, because the icon stands next to the pressable area and
   * not inside it.
   */
  onPress: () => void;
  /**
   * Shares its area with `onPress`; a touch that became a long press doesn't fire the short one as
   * well.
   */
  onLongPress: () => void;
  /** Puts an icon to edit it at the end. */
  onEdit?: () => void;
}

/** An employee or a department in a level of the organisation. */
export const LevelRow = ({ name, mobile, onPress, onLongPress, onEdit }: LevelRowProps) => (
  <View style={styles.row}>
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      onLongPress={onLongPress}
      style={({ pressed }) => [styles.main, pressed && styles.pressed]}
    >
      {mobile === undefined ? (
        <View style={styles.folder}>
          <Svg type="folder" size={20} color={theme.brown} />
        </View>
      ) : (
        <Initial name={name} />
      )}
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        {mobile !== undefined && <Text style={styles.mobile}>{mobile}</Text>}
      </View>
      {mobile === undefined && !onEdit && <Svg type="antright" size={16} color={theme.gray} />}
    </Pressable>
    {onEdit && (
      <IconButton icon="korlo_edit" label={phrase`编辑${name}`} color={theme.brown} onPress={onEdit} />
    )}
  </View>
);

/**
 * `main` and `texts` both grow: the first pushes the edit icon to the end of the row, the second
 * does so with the arrow and gives a long name a width to be cut at.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center' },
  // A long press selects no text.
  main: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: theme.padding,
    userSelect: 'none',
  },
  pressed: { backgroundColor: theme.fill_field },
  folder: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.fill_gold,
  },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  mobile: { fontSize: 12, lineHeight: 18, color: theme.color_text_caption },
});
