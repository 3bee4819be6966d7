/*
 * Lets the user pick a place by moving a map, searching or tapping a row. `usePlaces` holds the
 * centre, the marked row and the results, and the map, the search field and the list all act
 * through it. The chosen place goes back to the opener through the `getMapData` callback in the
 * route's parameters.
 */
import { getStore } from 'framework/core/storage';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type MapPlace, type MapPoint, MapView } from 'host/map';
import { useEffect, useState } from 'react';
import { FlatList, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { LoadingMark } from '../../components/page/LoadingMark';
import { PageNavBar } from '../../components/page/PageNavBar';
import { router } from '../../router/router';
import { PlaceRow } from './PlaceRow';
import { PlaceSearch } from './PlaceSearch';
import type { AddressMapParams } from './routes';
import { usePlaces } from './usePlaces';

/**
 * Used as the centre when the route gives no valid point; the last device location may replace it
 * afterwards.
 */
const defaultCentre: MapPoint = { longitude: 116.397972, latitude: 39.906901 };

function pointOf({ longitude, latitude }: AddressMapParams): MapPoint | undefined {
  const point = { longitude: Number(longitude), latitude: Number(latitude) };
  // Missing, empty and numeric zero coordinates are refused before the conversion counts, since
  // `Number('')` would be 0. One sum tests both values: "116.4" and "39.9" give a finite 156.3,
  // while "abc" gives NaN and so undefined.
  return longitude && latitude && Number.isFinite(point.longitude + point.latitude) ? point : undefined;
}

/** Where the device was located last. */
async function locatedPoint() {
  const located = await getStore<{ error?: unknown; data?: AddressMapParams }>('location');
  // A stored record that carries an error is ignored even if it has data.
  return located?.data && !located.error ? pointOf(located.data) : undefined;
}

export default function AddressMap({ params }: { params: AddressMapParams }) {
  // Parsed once and kept, because `pointOf` returns a new object each time and the effect below
  // depends on its identity. Later changes of the parameters have no effect.
  const [given] = useState(() => pointOf(params));
  const { centre, currentId, places, loading, choose, showAround, find, loadMore } = usePlaces(
    given ?? defaultCentre,
  );
  useEffect(() => {
    // A given point spares the storage read; wrapping it in a promise lets both cases share the
    // next step.
    const start = given ? Promise.resolve(given) : locatedPoint();
    // With no point at all this starts no lookup, and the default centre stands.
    start.then((point) => point && showAround(point));
  }, [given]);

  const take = (place: MapPlace) => {
    // The callback is optional and runs before the pop, so the opener has the place by the time
    // this screen leaves.
    params.getMapData?.(place);
    router.pop();
  };
  // The pin is an overlay fixed to the middle while the map moves beneath it. Its layer ignores
  // touches so that drags reach the map, and the pin's 32 bottom margin equals its height, which
  // lifts the tip to the centre. In the list, showing a row only marks it through `choose`;
  // choosing it calls `take` and leaves.
  return (
    <View style={styles.page}>
      <PageNavBar>选择地址</PageNavBar>
      <PlaceSearch placeholder={params.fromOthers ? '搜索地址' : '搜索门店名称'} onSearch={find} />
      <View style={styles.map}>
        <MapView centre={centre} onMove={showAround} style={styles.map} />
        <View style={styles.middle}>
          <Pin />
        </View>
      </View>
      <FlatList
        style={styles.list}
        data={places}
        keyExtractor={({ uid }) => uid}
        renderItem={({ item }) => (
          <PlaceRow
            place={item}
            current={item.uid === currentId}
            onShow={() => choose(item)}
            onChoose={() => take(item)}
          />
        )}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          <Text style={styles.empty}>
            {places ? '没有找到相关地点，换个关键字试试' : '移动地图或输入关键字，选择一个地点'}
          </Text>
        }
      />
      <LoadingMark visible={loading} />
    </View>
  );
}

/** Its tip marks the centre. */
const Pin = () => (
  <Svg width={22} height={32} viewBox="0 0 22 32" style={{ marginBottom: 32 }}>
    <Path d="M11 32C8 24 0 19 0 11a11 11 0 0 1 22 0c0 8-8 13-11 21z" fill={theme.error} />
    <Circle cx={11} cy={11} r={4.5} fill="#fff" />
  </Svg>
);

const styles = createStyles({
  page: { flex: 1 },
  map: { flex: 1 },
  middle: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  list: { flexGrow: 0, height: 230, backgroundColor: theme.white },
  empty: { paddingTop: 40, textAlign: 'center', fontSize: 14, lineHeight: 20, color: theme.gray },
});
