/** A region as the backend's tree and the app's own table hold it. */
export interface RegionNode {
  /** The division code: six digits, for a town those of its city and a serial of two. */
  id: number;
  /** The code of the region above; 1 for a province. */
  pid: number;
  name: string;
  /** 1 province, 2 city, 3 district or county, 4 town. */
  level: number;
  pinyin: null;
  englishName: null;
  orderNo: string | null;
  value: string;
  label: string;
  children: RegionNode[];
}

/** A region as the package of divisions writes it. */
interface Division {
  code: string;
  name: string;
  children?: Division[];
}

function node(id: number, pid: number, name: string, level: number, children: RegionNode[] = []): RegionNode {
  const orderNo = level === 4 ? null : '';
  const texts = { value: String(id), label: name };
  return { id, pid, name, level, pinyin: null, englishName: null, orderNo, ...texts, children };
}

const townsOf = (city: number, names: string[]) =>
  names.map((name, index) => node(city * 100 + index + 1, city, name, 4));

/**
 * Provinces, cities and districts. A city without districts has its towns in their place, and the
 * county-level cities directly under a province (`countyTowns`, by code) stand among its cities.
 */
export function buildRegionTree(
  divisions: readonly Division[],
  countyTowns: Readonly<Record<string, string>>,
): RegionNode[] {
  const citiesOf = (province: Division, id: number) =>
    (province.children ?? []).flatMap(({ code, name, children = [] }) => {
      if (name.endsWith('直辖县级行政区划'))
        return children.map((county) => {
          const city = Number(county.code);
          return node(city, id, county.name, 2, townsOf(city, countyTowns[county.code]?.split(' ') ?? []));
        });
      const city = Number(code) * 100;
      const districts = children.some((child) => child.code.length > 6)
        ? townsOf(
            city,
            children.map((child) => child.name),
          )
        : children.map((child) => node(Number(child.code), city, child.name, 3));
      // The urban districts of a municipality form a city of the same name.
      return node(city, id, name === '市辖区' ? province.name : name, 2, districts);
    });
  return divisions.map((province) => {
    const id = Number(province.code) * 10_000;
    return node(id, 1, province.name, 1, citiesOf(province, id));
  });
}
