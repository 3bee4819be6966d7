/*
 * Lets the user pick a place by moving the map, searching, or choosing from the list below.
 * usePlaces holds the centre, the places and the current one; map moves and searches feed it, and
 * the list draws its result. The chosen place goes back through the getMapData callback in the
 * params, and the screen closes.
 */
import { handBack } from 'app/components/page/handBack';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { MapPin } from 'app/images/MapPin';
import { router } from 'app/router/router';
import { isSameId } from 'framework/core/ids';
import { getStore } from 'framework/core/storage';
import { FlatList } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type MapPlace, type MapPoint, MapView } from 'host/map';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PlaceRow } from '../address/PlaceRow';
import { PlaceSearch } from '../address/PlaceSearch';
import { usePlaces } from '../address/usePlaces';
import type { AddressMapParams } from '../routes';

/**
 * The map starts here when the params hold no usable point, and stays here if no stored location
 * turns up either.
 */
const defaultCentre: MapPoint = { longitude: 116.397972, latitude: 39.906901 };

/** Nothing for what is no place on earth: a notification may bring anything. */
function pointOf({ longitude, latitude }: AddressMapParams): MapPoint | undefined {
  // A numeric 0 counts as missing here, just like undefined.
  if (!longitude || !latitude) return undefined;
  // Coordinates may arrive as text: '116.4' and '39.9' become numbers and pass. Text such as 'abc'
  // becomes NaN, which fails every comparison below, so it yields undefined just as a latitude of
  // 95 does.
  const point = { longitude: Number(longitude), latitude: Number(latitude) };
  return Math.abs(point.longitude) <= 180 && Math.abs(point.latitude) <= 90 ? point : undefined;
}

/** Where the device was located last. */
async function locatedPoint() {
  // The stored entry may hold an error beside or instead of data; a point is taken only when there
  // is no error.
  const located = await getStore<{ error?: unknown; data?: AddressMapParams }>('location');
  return located?.data && !located.error ? pointOf(located.data) : undefined;
}

export default function AddressMap({ params }: { params: AddressMapParams }) {
  // pointOf builds a new object on each call. Keeping the first one in state gives the effect
  // below a stable dependency; otherwise it would run after every render and pull the map back to
  // the start.
  const [given] = useState(() => pointOf(params));
  const { centre, currentId, places, loading, choose, showAround, find, loadMore } = usePlaces(
    given ?? defaultCentre,
  );
  // A given point wins over the stored location, which is read only without one. With neither,
  // showAround isn't called and the list keeps its hint to move the map or search.
  useEffect(() => {
    const start = given ? Promise.resolve(given) : locatedPoint();
    start.then((point) => point && showAround(point));
  }, [given]);

  const take = (place: MapPlace) => {
    // The place is handed over before the screen is left.
    handBack(params.getMapData, place);
    router.pop();
  };
  return (
    <View style={styles.page}>
      <PageNavBar>选择地址</PageNavBar>
      <PlaceSearch placeholder={params.fromOthers ? '搜索地址' : '搜索门店名称'} onSearch={find} />
      <View style={styles.map}>
        <MapView centre={centre} onMove={showAround} style={styles.map} />
        <View style={styles.middle}>
          <MapPin />
        </View>
      </View>
      <FlatList
        style={styles.list}
        data={places}
        keyExtractor={({ uid }) => uid}
        renderItem={({ item }) => (
          <PlaceRow
            place={item}
            current={isSameId(item.uid, currentId)}
            onShow={() => choose(item)}
            onChoose={() => take(item)}
          />
        )}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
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

const styles = createStyles({
  page: { flex: 1 },
  map: { flex: 1 },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    // The pin's tip marks the centre.
    paddingBottom: 32,
    pointerEvents: 'none',
  },
  list: { flexGrow: 0, height: 230, backgroundColor: theme.white },
  empty: { paddingTop: 40, textAlign: 'center', fontSize: 14, lineHeight: 20, color: theme.gray },
});
