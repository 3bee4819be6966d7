import { SearchEntry } from 'app/components/lists/SearchEntry';
import { router } from 'app/router/router';
import { IconButton } from 'framework/ui-kit/IconButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface CategoryPickerProps {
  categories: readonly { id: number; name: string }[];
  chosen?: number;
  onChoose: (id: number) => void;
  /** Opens the search beside it. */
  onSearch: () => void;
  /** The cart. */
  foot?: ReactNode;
  /** The goods of the chosen category. */
  children?: ReactNode;
}

/** The frame of a goods picker: categories on the left, the goods of one on the right. */
export function CategoryPicker({
  categories,
  chosen,
  onChoose,
  onSearch,
  foot,
  children,
}: CategoryPickerProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <View style={[styles.header, { paddingTop: top }]}>
        <IconButton icon="back" label="返回" size={22} style={styles.back} onPress={() => router.pop()} />
        <SearchEntry placeholder="请输入搜索内容" onPress={onSearch} style={styles.search} />
      </View>
      <View style={styles.body}>
        <ScrollView style={styles.categories} showsVerticalScrollIndicator={false} role="tablist">
          {categories.map(({ id, name }) => (
            <Pressable
              key={id}
              accessibilityRole="tab"
              aria-selected={id === chosen}
              onPress={() => id !== chosen && onChoose(id)}
              style={[styles.category, id === chosen && styles.chosen]}
            >
              {id === chosen && <View style={styles.mark} />}
              <Text style={[styles.text, id === chosen && styles.chosenText]} numberOfLines={2}>
                {name}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
        <View style={styles.goods}>{children}</View>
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
