import {
  NativeModules,
  Platform,
  requireNativeComponent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export interface MapPoint {
  longitude: number;
  latitude: number;
}

export interface MapPlace extends MapPoint {
  uid: string;
  name: string;
  province: string;
  city: string;
  district: string;
  address: string;
  /** The division code of the district. */
  adcode: string;
}

export interface PlaceQuery {
  keywords: string;
  city?: string;
  /** Asks for what lies around the point. */
  near?: MapPoint;
}

export interface MapRegion {
  province: string;
  city: string;
  adCode: string;
}

export interface MapViewProps {
  centre: MapPoint;
  /** The user has moved the map; told when the movement ends. */
  onMove: (centre: MapPoint) => void;
  style?: StyleProp<ViewStyle>;
}

interface MapBridge {
  AMapPOISearchPage(
    keywords: string,
    city: string | undefined,
    page: number,
    pageSize: number,
    centre: Partial<MapPoint>,
  ): Promise<{ count: number; pois?: MapPlace[] }>;
  AMapReGeocode(
    latitude: string,
    longitude: string,
  ): Promise<{ code?: number; message?: string } & MapRegion>;
}

interface MoveEvent {
  nativeEvent: { region: MapPoint };
}

const NativeMap = requireNativeComponent<{
  zoomLevel: number;
  locationEnabled: boolean;
  userCenter: boolean;
  showsUserLocation: boolean;
  userTrackingMode: number;
  scrollEnabled: boolean;
  coordinate: MapPoint;
  onStatusChangeComplete: (event: MoveEvent) => void;
  style?: StyleProp<ViewStyle>;
}>('MapView');

const bridge = NativeModules.MapBridge as MapBridge;
const OK = 1000;
const FIRST_PAGE = Platform.OS === 'android' ? 0 : 1;
/** About a metre: the map also reports the movements that the app asked for. */
const STILL = 0.00001;

export function MapView({ centre, onMove, style }: MapViewProps) {
  const moved = ({ nativeEvent: { region } }: MoveEvent) => {
    const still =
      Math.abs(region.longitude - centre.longitude) < STILL &&
      Math.abs(region.latitude - centre.latitude) < STILL;
    if (!still) onMove({ longitude: region.longitude, latitude: region.latitude });
  };
  return (
    <NativeMap
      zoomLevel={15}
      locationEnabled
      userCenter={false}
      showsUserLocation={false}
      userTrackingMode={0}
      scrollEnabled
      coordinate={centre}
      onStatusChangeComplete={moved}
      style={style}
    />
  );
}

/** A page of places; pages count from 1. */
export async function searchPlaces({ keywords, city, near }: PlaceQuery, pageNo: number, pageSize: number) {
  const page = pageNo - 1 + FIRST_PAGE;
  const { pois } = await bridge.AMapPOISearchPage(keywords, city, page, pageSize, near ?? {});
  return pois ?? [];
}

/** The region around a point; rejects with the map's own message. */
export async function regionOf({ latitude, longitude }: MapPoint): Promise<MapRegion> {
  const found = await bridge.AMapReGeocode(String(latitude), String(longitude));
  if (found.code !== undefined && found.code !== null && found.code !== OK) throw new Error(found.message);
  return found;
}
