/*
 * Loads the categories of the entered store and lets the clerk tick them on two levels. `Choice`
 * loads, `Categories` keeps the ticked ids, and each `Category` draws one parent with its
 * children. Nothing leaves the page until the save button, which turns the ids back into named
 * categories, hands them to `onSave` and goes back.
 */
import { useHeldGuard } from 'app/components/form/useLeaveGuard';
import { FootBar } from 'app/components/page/DetailPage';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { item } from 'app/features/goods/item';
import type { CategoryTree } from 'app/features/goods/itemService';
import { currentStore } from 'app/features/home/currentStore';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { hasId, toggledId } from 'framework/core/ids';
import { phrase } from 'framework/core/phrase';
import { Button } from 'framework/ui-kit/Button';
import { Checkbox } from 'framework/ui-kit/Checkbox';
import { Svg } from 'framework/ui-kit/Svg';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import type { InterestCategory } from '../leadTypes';
import type { CategoryParams } from '../routes';

/** Which goods a customer is interested in. A category and those below it are ticked each by itself. */
export default function LeadCategories({ params }: { params: CategoryParams }) {
  return (
    <EditorFrame title="意向品类">
      <Choice {...params} />
    </EditorFrame>
  );
}

function Choice(params: CategoryParams) {
  // The store's own business category decides which tree is asked for.
  const { businessCategory } = currentStore.getState().detail.storeBasicDto;
  const record = useRecord(() => dispatch(item.getCategories(businessCategory)));
  return <RecordBody of={record}>{(tree) => <Categories tree={tree} {...params} />}</RecordBody>;
}

function Categories({ tree, chosen, onSave }: CategoryParams & { tree: readonly CategoryTree[] }) {
  // Only ids are held, since the names are built anew from the tree when saving. `chosen` is read
  // once, at the first drawing; a later change of it has no effect here.
  const [ticked, setTicked] = useState(() => chosen.map(({ id }) => id));
  // The order of ticking must not count as a change: from 3 and 5, unticking 3 and ticking it
  // again may leave 5, 3, which sorts back to 3, 5. The copy is needed because `sort` would
  // reorder the state in place.
  useHeldGuard([...ticked].sort());
  // Works from the latest state, so quick presses one after another don't undo each other.
  const toggle = (id: number) => setTicked((now) => toggledId(now, id));
  const save = () => {
    // Flattens the tree, each parent before its children. A parent 1 'A' with a child 2 'B' gives
    // 1 'A' and 2 'A > B', so that a child can be understood without its parent being ticked.
    const all = tree.flatMap(({ id, name, children }): InterestCategory[] => [
      { id, name },
      ...(children ?? []).map((child) => ({ id: child.id, name: phrase`${name} > ${child.name}` })),
    ]);
    // The result follows the order of the tree, not that of the ticks. An id that the tree doesn't
    // hold drops out here, even if it was chosen before.
    onSave(all.filter(({ id }) => hasId(ticked, id)));
    router.pop();
  };
  return (
    <>
      <ScrollView contentContainerStyle={styles.body}>
        {tree.map((category) => (
          <Category key={category.id} category={category} ticked={ticked} onToggle={toggle} />
        ))}
      </ScrollView>
      <FootBar>
        <Button onPress={save} style={styles.save}>
          保存
        </Button>
      </FootBar>
    </>
  );
}

interface CategoryProps {
  category: CategoryTree;
  /**
   * The ids of parents and children share this one list, which relies on an id not standing for
   * both a parent and a child.
   */
  ticked: readonly number[];
  onToggle: (id: number) => void;
}

function Category({ category: { id, name, children = [] }, ticked, onToggle }: CategoryProps) {
  // Starts open if a child is ticked, so that no choice below is hidden at first; a tick on the
  // parent alone leaves it shut. Later ticks don't open or shut it, only the arrow does.
  const [isOpen, setIsOpen] = useState(() => children.some((child) => hasId(ticked, child.id)));
  return (
    <View style={styles.category}>
      <View style={styles.head}>
        <Checkbox checked={hasId(ticked, id)} onChange={() => onToggle(id)}>
          {name}
        </Checkbox>
        {children.length > 0 && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={phrase`${isOpen ? '收起' : '展开'}${name}`}
            aria-expanded={isOpen}
            onPress={() => setIsOpen(!isOpen)}
            style={styles.arrow}
          >
            <Svg
              type={isOpen ? 'antkeluoic_caretup' : 'antkeluoic_caretdown'}
              width={14}
              height={9}
              color={theme.gray}
            />
          </Pressable>
        )}
      </View>
      {isOpen && (
        <View style={styles.children}>
          {children.map((child) => (
            <Checkbox
              key={child.id}
              checked={hasId(ticked, child.id)}
              onChange={() => onToggle(child.id)}
              style={styles.child}
            >
              {child.name}
            </Checkbox>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * `arrow` takes all the room right of the checkbox, so a press anywhere there opens the children,
 * not just one on the small icon. `child` is half as wide as its row, which sets the children in
 * two columns.
 */
const styles = createStyles({
  body: { paddingTop: 4, paddingHorizontal: theme.padding, paddingBottom: theme.padding },
  category: {
    borderBottomWidth: theme.border_width_md,
    borderBottomColor: theme.border_color_base,
    backgroundColor: theme.white,
  },
  head: { flexDirection: 'row', paddingLeft: theme.padding, backgroundColor: theme.fill_field },
  arrow: {
    flex: 1,
    alignItems: 'flex-end',
    justifyContent: 'center',
    minHeight: theme.touch,
    paddingRight: theme.padding,
  },
  children: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: theme.padding, paddingVertical: 4 },
  child: { width: '50%' },
  save: { flex: 1 },
});
