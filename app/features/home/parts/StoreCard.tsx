/*
 * Lists the stores of the `storeList` model with a search field and a sort button, and enters the
 * one that is pressed. Search text and direction live in this component, and the rows shown are
 * derived from them at each render. A press and the automatic entry of a sole store both go
 * through `useOpening`, which also drives the loading mark.
 */
import { useIsFocused } from '@react-navigation/native';
import { SearchField } from 'app/components/lists/SearchBar';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { Skeleton } from 'app/components/page/Skeleton';
import { useLoading } from 'app/state/loading';
import { useModel } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { Svg } from 'framework/ui-kit/Svg';
import { FlatList } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useRef, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { openStore } from '../openStore';
import { storeList } from '../storeList';
import type { StoreId } from '../storeService';
import { StoreListItem } from './StoreListItem';
import { useStoreTypes } from './useStoreTypes';

/** Opens the store that was pressed last, also while another is still being entered. */
function useOpening() {
  const [entering, setEntering] = useState<StoreId>();
  // The ref tells calls already under way what was pressed since; `entering` would give them the
  // value of the render they began in. The state is kept besides because a changed ref doesn't
  // render the mark.
  const latest = useRef<StoreId>(undefined);
  const hold = (id?: StoreId) => {
    latest.current = id;
    setEntering(id);
  };
  const open = async (id: StoreId) => {
    // A second press on the store that is being entered is dropped, so that it isn't entered
    // twice.
    if (isSameId(latest.current, id)) return;
    hold(id);
    try {
      await openStore(id);
    } finally {
      // Press store 7, then store 9: when 7 is done the latest is 9, so the mark stays until 9 is
      // done too. Being in `finally`, this also frees a store whose opening failed for another
      // press.
      if (isSameId(latest.current, id)) hold();
    }
  };
  return { open, busy: entering !== undefined };
}

/** The user's stores, found by name and sorted by this month's deals. */
export function StoreCard() {
  const list = useModel(storeList, (state) => state.list);
  const isLoading = useLoading('storeList/getStoreList');
  const typeOf = useStoreTypes();
  const [searched, setSearched] = useState('');
  const [descending, setDescending] = useState(true);
  const { open, busy } = useOpening();

  const direction = descending ? -1 : 1;
  // `filter` makes a new array, so the sort leaves the model's list as it is. An empty search
  // matches each store; one without a name is found by that alone. Descending, 100 against 300
  // gives -1 * (100 - 300) = 200, which puts 300 first.
  const shown = list
    .filter(({ name }) => (name ?? '').includes(searched))
    .sort((a, b) => direction * (a.monthlyCount - b.monthlyCount));

  // Who has one store need not choose. One that a search leaves of several waits for a press.
  const isFocused = useIsFocused();
  const before = useRef<StoreId[]>([]);
  // Runs after each render while the screen has focus. A list that begins as store 7 alone opens
  // it, as `before` is still empty. When a search narrows 7 and 9 to 7, `before` has 7 and nothing
  // opens.
  useEffect(() => {
    if (!isFocused) return;
    const [first, ...others] = shown.map(({ id }) => id);
    if (first && !others.length && !before.current.includes(first)) open(first);
    // Has to follow the check, which would otherwise find the store in `before` each time. It is
    // kept while the screen is out of focus, so coming back to the same sole store doesn't enter
    // it again.
    before.current = shown.map(({ id }) => id);
  });

  const rows = useRef<FlatList>(null);
  // Another search or direction puts other stores on top, so the list goes back to its start.
  useEffect(() => rows.current?.scrollToOffset({ offset: 0, animated: false }), [searched, descending]);

  return (
    <View style={styles.card}>
      <View style={styles.tools}>
        <SearchField
          placeholder="搜索门店名称"
          value={searched}
          onChangeText={setSearched}
          style={styles.search}
        />
        <SortButton descending={descending} onPress={() => setDescending(!descending)} />
      </View>
      <FlatList
        ref={rows}
        data={shown}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <StoreListItem store={item} type={typeOf(item.type)} onOpen={open} />}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={isLoading ? <Skeleton shape="facts" /> : <EmptyPage text="无对应门店" />}
      />
      <LoadingMark visible={busy || (isLoading && list.length > 0)} />
    </View>
  );
}

/**
 * The carets show the direction by colour alone, so the label says it in words. It names the
 * present order, not the one that a press brings.
 */
const SortButton = ({ descending, onPress }: { descending: boolean; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`月成交，${descending ? '从高到低' : '从低到高'}`}
    onPress={onPress}
    style={({ pressed }) => [styles.sort, pressed && styles.pressed]}
  >
    <Text style={styles.sortText}>月成交</Text>
    <View>
      <Svg type="antcaretup" size={9} color={descending ? theme.brand_primary : '#bbb'} />
      <Svg type="antcaretdown" size={9} color={descending ? '#bbb' : theme.brand_primary} />
    </View>
  </Pressable>
);

const Line = () => <View style={styles.line} />;

const styles = createStyles({
  card: { flex: 1 },
  tools: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: theme.padding },
  search: { flex: 1 },
  sort: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: theme.touch,
    paddingHorizontal: theme.padding,
  },
  pressed: { opacity: 0.6 },
  sortText: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  line: { height: 1, marginLeft: theme.margin, backgroundColor: theme.color_border },
});
