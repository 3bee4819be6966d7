import { isSameId } from 'framework/core/ids';
import type { Region, RegionNode } from './configCenterService';

/** The province, city and district of a region in the tree, as far as it knows them. Some records hold names alone. */
export function regionPath(tree: readonly RegionNode[], at: Region): readonly RegionNode[] {
  const path: RegionNode[] = [];
  let nodes = tree;
  for (const [id, name] of [
    [at.provinceId, at.province],
    [at.cityId, at.city],
    [at.regionId, at.region],
  ]) {
    const found = nodes.find(({ value }) => isSameId(value, id)) ?? nodes.find((node) => node.name === name);
    if (!found) break;
    path.push(found);
    nodes = found.children ?? [];
  }
  return path;
}
