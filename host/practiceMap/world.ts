import type { MapPlace, MapPoint } from '../map';
import { landmarks, regions } from './places';

/** Positions on the drawn map, in points of the screen. */
export interface Spot {
  x: number;
  y: number;
}

const SIZE = 256 * 2 ** 15;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

export const toSpot = ({ longitude, latitude }: MapPoint): Spot => ({
  x: ((longitude + 180) / 360) * SIZE,
  y: (0.5 - Math.asinh(Math.tan(radians(latitude))) / (2 * Math.PI)) * SIZE,
});

export const toPoint = ({ x, y }: Spot): MapPoint => ({
  longitude: (x / SIZE) * 360 - 180,
  latitude: (Math.atan(Math.sinh((0.5 - y / SIZE) * 2 * Math.PI)) * 180) / Math.PI,
});

/** The same number from 0 up to 1 for the same place, always. */
export function chance(a: number, b: number, salt = 0): number {
  let hash = salt + 1;
  for (const part of [a, b]) {
    hash = Math.imul(hash ^ part, 0x9e3779b1);
    hash = Math.imul(hash ^ (hash >>> 15), 0x85ebca77);
    hash ^= hash >>> 13;
  }
  return (hash >>> 0) / 2 ** 32;
}

const pick = (texts: string[], at: number) => texts[Math.floor(at * texts.length)] as string;
const first =
  '翠竹 文景 锦绣 金桂 望江 清波 朝晖 和睦 紫荆 东方 春江 丽景 明珠 阳光 绿园 长乐 安康 星河 景云 新华'.split(
    ' ',
  );
const second = '小区 花园 公寓 大厦 家园 便民超市 商务中心 幼儿园 小学 社区服务中心 建材市场 农贸市场'.split(
  ' ',
);
const streets =
  '学院 教工 古翠 丰潭 益乐 莫干 环城 延安 建国 凤起 庆春 解放 中河 秋涛 江南 兴业 平海 新塘'.split(' ');

/** Streets run a block apart, every third one is a main road. */
export const BLOCK = 130;
export const isMain = (line: number) => line % 3 === 0;

/** Whether the blocks between four main roads are built on. */
export function ground(column: number, row: number): 'water' | 'park' | 'town' {
  const kind = chance(Math.floor(column / 3), Math.floor(row / 3), 7);
  if (kind < 0.05) return 'water';
  return kind < 0.15 ? 'park' : 'town';
}
export const streetName = (line: number, upright: boolean) =>
  `${pick(streets, chance(line, upright ? 1 : 2, 9))}${upright ? '路' : '街'}`;
/** Where the street with the number runs, at a position along it. */
export const streetAt = (line: number, along: number, upright: boolean) =>
  (line + (chance(line, upright ? 3 : 4) - 0.5) * 0.3) * BLOCK +
  Math.sin(along / 700 + chance(line, 5) * 6) * 14;

const districts = regions.flatMap(({ province, city, districts }) =>
  districts.map(([district, adcode, longitude, latitude]) => ({
    region: { province, city, district, adcode },
    spot: toSpot({ longitude, latitude }),
  })),
);

export const distance = (a: Spot, b: Spot) => Math.hypot(a.x - b.x, a.y - b.y);
const nearest = (spot: Spot) =>
  districts.reduce((best, one) => (distance(one.spot, spot) < distance(best.spot, spot) ? one : best));

/** The district around a point. */
export const regionAt = (point: MapPoint) => nearest(toSpot(point)).region;

interface KnownPlace {
  place: MapPlace;
  spot: Spot;
}

const known: KnownPlace[] = landmarks.map(([name, address, adcode, longitude, latitude]) => {
  const { region } = districts.find((district) => district.region.adcode === adcode) as (typeof districts)[0];
  const place = { uid: `known-${name}`, name, address, ...region, longitude, latitude };
  return { place, spot: toSpot(place) };
});

/** The small place in the corner of a block. */
function smallPlace(column: number, row: number): KnownPlace {
  const spot = {
    x: (column + 0.3 + chance(column, row, 1) * 0.4) * BLOCK,
    y: (row + 0.3 + chance(column, row, 2) * 0.4) * BLOCK,
  };
  const place = {
    uid: `${column}-${row}`,
    name: `${pick(first, chance(column, row, 3))}${pick(second, chance(column, row, 4))}`,
    address: `${streetName(column, true)}${1 + Math.floor(chance(column, row, 5) * 380)}号`,
    ...nearest(spot).region,
    ...toPoint(spot),
  };
  return { place, spot };
}

/** All places up to so many points away, the nearest first. */
export function placesAround(centre: Spot, radius: number): KnownPlace[] {
  const found = known.filter(({ spot }) => distance(spot, centre) <= radius);
  const blocks = Math.ceil(radius / BLOCK);
  const [column, row] = [Math.floor(centre.x / BLOCK), Math.floor(centre.y / BLOCK)];
  for (let across = -blocks; across <= blocks; across += 1)
    for (let down = -blocks; down <= blocks; down += 1)
      if (ground(column + across, row + down) === 'town') found.push(smallPlace(column + across, row + down));
  return found
    .filter(({ spot }) => distance(spot, centre) <= radius)
    .sort((a, b) => distance(a.spot, centre) - distance(b.spot, centre));
}

let everywhere: KnownPlace[] | undefined;

/** Known places first, then the small ones around the middle of each district. */
export function placesNamed(keywords: string): KnownPlace[] {
  everywhere ??= [...known, ...districts.flatMap(({ spot }) => placesAround(spot, BLOCK * 5))];
  const words = keywords.trim().split(/\s+/);
  const seen = new Set<string>();
  return everywhere.filter(({ place }) => {
    const text = `${place.province}${place.city}${place.district}${place.address}${place.name}`;
    if (seen.has(place.uid) || !words.every((word) => text.includes(word))) return false;
    return seen.add(place.uid);
  });
}
