/*
 * Draws a map and answers searches from the same made-up world, converting between coordinates and
 * spots on a flat drawing. During a drag only the drawing is shifted; at its end the shift becomes
 * a new centre for `onMove`. The centre itself comes from the props, so the map stays at the new
 * place only when the parent passes it back.
 */
import { type PointerEvent, useRef, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import type { MapPlace, MapPoint, MapRegion, MapViewProps, PlaceQuery } from './map';
import { Streets } from './practiceMap/Streets';
import { placesAround, placesNamed, regionAt, type Spot, toPoint, toSpot } from './practiceMap/world';

export type { MapPlace, MapPoint, MapRegion, MapViewProps, PlaceQuery };

/** So far around a point its places are listed, in points of the drawn map. */
const AROUND = 600;

/** A drawn map in place of the phone's: it is moved by finger and by mouse. */
export function MapView({ centre, onMove, style }: MapViewProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [shift, setShift] = useState<Spot>({ x: 0, y: 0 });
  const from = useRef<Spot>(undefined);
  const middle = toSpot(centre);

  const start = (event: PointerEvent) => {
    // Captured, the pointer keeps sending its moves and its end here after leaving the map.
    event.currentTarget.setPointerCapture(event.pointerId);
    from.current = { x: event.clientX, y: event.clientY };
  };
  const move = ({ clientX, clientY }: PointerEvent) => {
    if (from.current) setShift({ x: clientX - from.current.x, y: clientY - from.current.y });
  };
  // The centre goes against the drag: with the middle at x 300, pulling the map 50 to the right
  // gives 250. A press without movement reports nothing, while a cancelled drag counts like a
  // finished one.
  const end = () => {
    from.current = undefined;
    if (!shift.x && !shift.y) return;
    setShift({ x: 0, y: 0 });
    onMove(toPoint({ x: middle.x - shift.x, y: middle.y - shift.y }));
  };

  return (
    <View style={style} onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) => setSize(layout)}>
      <div
        role="application"
        aria-label="地图"
        style={{ position: 'absolute', inset: 0, overflow: 'hidden', touchAction: 'none', cursor: 'grab' }}
        onPointerDown={start}
        onPointerMove={move}
        onPointerUp={end}
        onPointerCancel={end}
      >
        <div style={{ transform: `translate(${shift.x}px, ${shift.y}px)` }}>
          <Streets x={middle.x} y={middle.y} width={size.width} height={size.height} />
        </div>
      </div>
    </View>
  );
}

/**
 * With `near` the keywords aren't looked at.
 */
export async function searchPlaces({ keywords, near }: PlaceQuery, pageNo: number, pageSize: number) {
  const found = near ? placesAround(toSpot(near), AROUND) : placesNamed(keywords);
  // Pages count from 1: page 2 of 20 takes the indexes 20 to 39, and a page past the end is empty.
  return found.slice((pageNo - 1) * pageSize, pageNo * pageSize).map(({ place }) => place);
}

export async function regionOf(point: MapPoint): Promise<MapRegion> {
  const { province, city, adcode } = regionAt(point);
  return { province, city, adCode: adcode };
}
