/*
 * Keeps a map's centre and a paged list of places in step. showAround, find and loadMore all go
 * through run, which numbers each search and lets only the latest touch the state. Choosing a
 * place moves the centre but leaves the list alone.
 */
import { Toast } from 'framework/ui-kit/Toast';
import { type MapPlace, type MapPoint, type PlaceQuery, regionOf, searchPlaces } from 'host/map';
import { useEffect, useRef, useState } from 'react';

const PAGE_SIZE = 10;

interface Found {
  /**
   * Kept with the rows so that the next page asks the same question.
   */
  query: PlaceQuery;
  pageNo: number;
  rows: MapPlace[];
}

/** The map's centre and the places listed under it: those around the centre, or those that were searched for. */
export function usePlaces(start: MapPoint) {
  const [centre, setCentre] = useState(start);
  const [currentId, setCurrentId] = useState<string>();
  const [found, setFound] = useState<Found>();
  const [nomore, setNomore] = useState(true);
  const [loading, setLoading] = useState(false);
  const latest = useRef(0);

  useEffect(
    () => () => {
      // Unmounting outdates a running search, so its result and its error are both dropped.
      latest.current += 1;
    },
    [],
  );

  /** Shows what a search finds, unless another one was started since. */
  async function run(search: () => Promise<Found>, show: (found: Found) => void) {
    latest.current += 1;
    const mine = latest.current;
    const isLatest = () => mine === latest.current;
    setLoading(true);
    try {
      const result = await search();
      if (!isLatest()) return;
      // A full page of 10 suggests more. With exactly 20 places a third request returns none and
      // ends the paging.
      setNomore(result.rows.length < PAGE_SIZE);
      show(result);
    } catch (failure) {
      if (isLatest()) Toast.info((failure as Error).message || '地点没有加载出来，请稍后重试');
    } finally {
      // An outdated search must not end the loading state of its successor.
      if (isLatest()) setLoading(false);
    }
  }

  const page = async (query: PlaceQuery, pageNo: number): Promise<Found> => ({
    query,
    pageNo,
    rows: await searchPlaces(query, pageNo, PAGE_SIZE),
  });

  function choose(place: MapPlace) {
    setCurrentId(place.uid);
    setCentre({ longitude: Number(place.longitude), latitude: Number(place.latitude) });
  }

  function showAround(point: MapPoint) {
    setCentre(point);
    run(async () => {
      const { province, city } = await regionOf(point).catch(({ message }: Error) => {
        // Stops the search before any places are requested; run shows the message.
        throw new Error(`定位信息有误：${message}`);
      });
      return page({ keywords: `${province}${city}`, city: city || province, near: point }, 1);
    }, setFound);
  }

  function find(keywords: string) {
    run(
      () => page({ keywords }, 1),
      (result) => {
        setFound(result);
        // The first hit becomes the centre; with no hits the map stays.
        if (result.rows[0]) choose(result.rows[0]);
      },
    );
  }

  function loadMore() {
    // Without the loading check, two calls could fetch the same page.
    if (nomore || loading || !found) return;
    run(
      () => page(found.query, found.pageNo + 1),
      (next) => setFound({ ...next, rows: [...found.rows, ...next.rows] }),
    );
  }

  return { centre, currentId, places: found?.rows, loading, choose, showAround, find, loadMore };
}
