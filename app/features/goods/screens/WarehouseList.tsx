/*
 * Lets the user choose one of a store's warehouses, or none, and hands the choice to onSelected
 * before closing. The warehouses load together with the dictionary of their types, and are listed
 * under a heading for each type. Focusing the search field lays a second list over the first,
 * filtered by name from the same loaded record, so searching sends no further request. Each way of
 * choosing ends in choose.
 */
import { SearchField } from 'app/components/lists/SearchBar';
import { handBack } from 'app/components/page/handBack';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { configCenter } from 'app/features/config/configCenter';
import { currentStoreId } from 'app/features/home/currentStore';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Fragment, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import type { WarehouseListParams } from '../routes';
import { warehouse } from '../warehouse';
import type { StoreWarehouse } from '../warehouseService';

export default function WarehouseList({ params: { storeId, onSelected } }: { params: WarehouseListParams }) {
  // Without a storeId the store that the user has entered is asked for. Both calls must settle
  // before the record is there, since the headings need the types. If the warehouses fail, the
  // whole record fails; if only the types fail, the record still opens.
  const opened = useRecord(async () => {
    const [warehouses] = await Promise.all([
      dispatch(warehouse.getWarehouseList(storeId ?? currentStoreId())),
      // Without their types the warehouses can still be searched.
      dispatch(configCenter.getWarehouseType()).catch(() => {}),
    ]);
    return warehouses;
  });
  // The headings follow the order of this dictionary. A warehouse is matched by the type's name,
  // not by a code, and one whose type isn't in the dictionary appears under no heading but can be
  // found by searching.
  const types = useModel(configCenter, ({ warehouseType }) => warehouseType);
  const [text, setText] = useState('');
  const [searching, setSearching] = useState(false);

  // Called without an argument it hands back undefined, meaning no warehouse. The row "空" and the
  // left button of the bar both do this.
  const choose = (chosen?: StoreWarehouse) => {
    handBack(onSelected, chosen);
    router.pop();
  };
  // The text is kept, so focusing the field again brings back the same results. The mask calls
  // this only while the text is empty; otherwise the cancel button is the way out.
  const stopSearch = () => {
    Keyboard.dismiss();
    setSearching(false);
  };
  // Builds the rows for the type groups as well as for the search results, so a press does the
  // same in both.
  const rows = (some: readonly StoreWarehouse[]) =>
    some.map((one) => <Row key={one.warehouseCode} name={one.name} onPress={() => choose(one)} />);

  // An empty text must not reach the filter: every name includes '', and all warehouses would
  // cover the mask. The text isn't trimmed and case counts: "A1" finds "仓A1" but not "仓a1". A
  // missing name is treated as ''.
  const found = text ? opened.record?.filter(({ name }) => (name ?? '').includes(text)) : undefined;

  return (
    <View style={styles.page}>
      <PageNavBar onLeftPress={() => choose()}>仓库选择</PageNavBar>
      <View style={styles.search}>
        <SearchField
          placeholder="请输入仓库名称"
          value={text}
          onChangeText={setText}
          onFocus={() => setSearching(true)}
          style={styles.field}
        />
        {searching && (
          <Pressable accessibilityRole="button" onPress={stopSearch} style={styles.cancel}>
            <Text style={styles.cancelText}>取 消</Text>
          </Pressable>
        )}
      </View>
      <View style={styles.body}>
        <RecordBody of={opened}>
          {(warehouses) => (
            <ScrollView>
              <Row name="空" onPress={() => choose()} />
              {types
                .map(({ name }) => ({ name, members: warehouses.filter(({ type }) => type === name) }))
                .filter(({ members }) => members.length > 0)
                .map(({ name, members }) => (
                  <Fragment key={name}>
                    <Text style={styles.type}>{name}</Text>
                    {rows(members)}
                  </Fragment>
                ))}
            </ScrollView>
          )}
        </RecordBody>
        {searching && (
          <View style={styles.layer}>
            <Pressable
              accessible={false}
              tabIndex={-1}
              onPress={() => !text && stopSearch()}
              style={styles.mask}
            />
            <ScrollView style={styles.found}>{rows(found ?? [])}</ScrollView>
          </View>
        )}
      </View>
    </View>
  );
}

const Row = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text style={styles.name} numberOfLines={1}>
      {name}
    </Text>
  </Pressable>
);

/**
 * The layer fills the body alone, so the search field above stays within reach. Within it the mask
 * comes first and lies under the results. As found doesn't grow, it is only as high as its rows
 * and leaves the mask to be pressed below them; as it may shrink, a long list scrolls within the
 * layer.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  search: { flexDirection: 'row', paddingHorizontal: theme.padding, backgroundColor: theme.header_bg_color },
  field: { flex: 1 },
  cancel: { minWidth: 52, height: theme.touch, alignItems: 'flex-end', justifyContent: 'center' },
  cancelText: { fontSize: 14, lineHeight: 20, color: theme.brown },
  body: { flex: 1 },
  type: {
    paddingTop: 14,
    paddingBottom: 6,
    paddingHorizontal: theme.padding,
    fontSize: 12,
    lineHeight: 18,
    color: theme.color_text_caption,
  },
  row: {
    minHeight: 46,
    justifyContent: 'center',
    paddingHorizontal: theme.padding,
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
    backgroundColor: theme.white,
  },
  pressed: { backgroundColor: theme.fill_field },
  name: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  layer: StyleSheet.absoluteFill,
  mask: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  found: { flexGrow: 0, flexShrink: 1 },
});
