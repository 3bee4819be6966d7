/*
 * Shows goods beside a column of categories and keeps the shared `goods` model in step with the
 * category that is picked. On mount it either fetches the categories or, without a loader, asks at
 * once for the goods of no category. Once categories are there and the screen has focus, the first
 * one is chosen. Each choice goes through `choose`, which loads the model and remembers the id.
 * When the user comes back, the model's query is compared with the one that belongs to the choice
 * here, and the goods are loaded again if the two differ.
 */
import { useIsFocused } from '@react-navigation/native';
import { PagedList } from 'app/components/lists/PagedList';
import type { RowListLook } from 'app/components/lists/RowList';
import { SearchEntry } from 'app/components/lists/SearchEntry';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { LoadFailed } from 'app/components/page/LoadFailed';
import { PageContainer } from 'app/components/page/PageContainer';
import { Skeleton } from 'app/components/page/Skeleton';
import { useReturn } from 'app/components/page/useReturn';
import { router } from 'app/router/router';
import { refusalText } from 'app/state/failure';
import { dispatch } from 'app/state/model';
import type { PagedModel } from 'app/state/pagedModel';
import { isSameId } from 'framework/core/ids';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import { IconButton } from 'framework/ui-kit/IconButton';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Category } from '../itemService';

interface CategoryPickerProps<Row, Query extends object> extends Pick<RowListLook<Row>, 'renderItem'> {
  /** Without it all goods stand in one list. It reports its own failures. */
  loadCategories?: () => Promise<readonly Category[]>;
  /**
   * Lives outside the component, so its query can change while this picker stays mounted.
   */
  goods: PagedModel<Row, Query>;
  /**
   * Called without an id when there are no categories. The same id must give a deeply equal query
   * each time, because the check on return compares a fresh result with the query in the model.
   */
  queryOf: (categoryId?: number) => Query;
  /** Opens the search beside it. */
  onSearch: () => void;
  /** The cart. */
  foot?: ReactNode;
}

/**
 * Serves both an empty list of categories and a category without goods.
 */
const NOTHING = '类目下没有商品信息';

/** A goods picker: categories on the left, the goods of one on the right. */
export function CategoryPicker<Row, Query extends object>({
  loadCategories,
  goods,
  queryOf,
  renderItem,
  onSearch,
  foot,
}: CategoryPickerProps<Row, Query>) {
  const { top } = useSafeAreaInsets();
  // Undefined until a load succeeds. An empty array is a successful answer and leads to the empty
  // page, not to the skeleton.
  const [categories, setCategories] = useState<readonly Category[]>();
  // The object itself marks the failure; `refusal` may be missing in it.
  const [failed, setFailed] = useState<{ refusal?: string }>();
  // Stays undefined for good when there is no `loadCategories`, which is why `isOpen` looks at
  // both.
  const [chosen, setChosen] = useState<number>();

  // The load is dispatched before the id is kept, so the model has been asked for the new goods by
  // the time the list renders for them. The id is also the list's key: a new category mounts a new
  // list.
  const choose = (id?: number) => {
    dispatch(goods.load(queryOf(id)));
    setChosen(id);
  };
  // Also the retry of the failure page. Clearing `failed` first brings the skeleton back while the
  // new request runs.
  const load = () => {
    setFailed(undefined);
    loadCategories?.().then(setCategories, (failure) => setFailed({ refusal: refusalText(failure) }));
  };
  useEffect(() => {
    if (loadCategories) load();
    else choose();
  }, []);
  // The goods are shared with the pickers that are opened later.
  const isFocused = useIsFocused();
  const [first] = categories ?? [];
  // Categories may arrive while another picker covers this one, and choosing then would replace
  // the goods in the model that both share. So the choice waits for focus, and `isFocused` among
  // the dependencies runs the effect again on return. The check of `chosen` keeps a later focus
  // from jumping back to the first category. With no categories `first` is undefined and nothing
  // is loaded.
  useEffect(() => {
    if (isFocused && first && chosen === undefined) choose(first.id);
  }, [isFocused, first]);
  // True once there is a query that the model should hold. Until then no list is rendered, and a
  // return loads nothing.
  const isOpen = chosen !== undefined || !loadCategories;
  // If category 7 is chosen here and another picker loads category 3 into the model, the query no
  // longer equals `queryOf(7)` on return, and `choose(7)` loads it again. Where the queries are
  // equal, the loaded pages are left alone.
  useReturn(() => {
    // Another picker may have been open over this one.
    if (isOpen && !isDeepEqual(goods.getState().query, queryOf(chosen))) choose(chosen);
  });

  return (
    <View style={styles.page}>
      <View style={[styles.header, { paddingTop: top }]}>
        <IconButton icon="back" label="返回" size={22} style={styles.back} onPress={() => router.leave()} />
        <SearchEntry placeholder="请输入搜索内容" onPress={onSearch} style={styles.search} />
      </View>
      <View style={styles.body}>
        {loadCategories && (
          <ScrollView style={styles.categories} showsVerticalScrollIndicator={false} role="tablist">
            {categories?.map(({ id, name }) => (
              <Pressable
                key={id}
                accessibilityRole="tab"
                aria-selected={isSameId(id, chosen)}
                onPress={() => !isSameId(id, chosen) && choose(id)}
                style={[styles.category, isSameId(id, chosen) && styles.chosen]}
              >
                {isSameId(id, chosen) && <View style={styles.mark} />}
                <Text style={[styles.text, isSameId(id, chosen) && styles.chosenText]} numberOfLines={2}>
                  {name}
                </Text>
              </Pressable>
            ))}
          </ScrollView>
        )}
        <View style={styles.goods}>
          {loadCategories && !categories && (
            <PageContainer>
              {failed ? <LoadFailed {...failed} onRetry={load} /> : <Skeleton shape="pictures" />}
            </PageContainer>
          )}
          {categories?.length === 0 && <EmptyPage text={NOTHING} />}
          {isOpen && (
            <PagedList
              key={chosen}
              model={goods}
              renderItem={renderItem}
              gap={0}
              emptyText={NOTHING}
              endText="没有更多了"
            />
          )}
        </View>
      </View>
      {foot}
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  header: { flexDirection: 'row', alignItems: 'center', backgroundColor: theme.header_bg_color },
  // The arrow lines up with the page's content.
  back: { marginLeft: -3 },
  search: { flex: 1, paddingLeft: 0 },
  body: { flex: 1, flexDirection: 'row' },
  categories: { width: 92, flexGrow: 0, flexShrink: 0 },
  category: { height: 60, justifyContent: 'center', paddingHorizontal: 4 },
  chosen: { backgroundColor: theme.white },
  mark: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 4, backgroundColor: theme.color_primary },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: theme.color_text_secondary },
  chosenText: { fontWeight: '600', color: theme.color_text_primary },
  goods: { flex: 1, backgroundColor: theme.white },
});
