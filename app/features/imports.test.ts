/*
 * Checks two rules on the features' source text, without running any of their code. Imports
 * between features must not form a circle, and files with effects or backend calls outside `home`
 * must not read the current store themselves.
 */
import { expect, test } from 'vitest';

const files = import.meta.glob<string>('./*/**/*.{ts,tsx}', {
  query: '?raw',
  import: 'default',
  eager: true,
});

/** For each feature the others that it imports from, each with a file that does. */
function featureImports() {
  const uses: Record<string, Record<string, string>> = {};
  for (const [file, text] of Object.entries(files)) {
    // `./home/routes.ts` splits into `.`, `home` and `routes.ts`, so place 1 is the feature.
    const from = file.split('/')[1]!;
    uses[from] ??= {};
    for (const [, to = ''] of text.matchAll(/from 'app\/features\/([^/']+)/g)) uses[from][to] = file;
  }
  return uses;
}

test('features stand on each other one way', () => {
  const uses = featureImports();
  const settled = new Set<string>();
  // Walks depth first; `way` holds the features from the start down to this one. Meeting one of
  // them again closes a circle.
  const visit = (feature: string, way: string[]) => {
    if (way.includes(feature)) {
      // With the way a, b, c and b met again, the circle is b, c, b, and the message names the
      // files behind b → c and c → b.
      const circle = [...way.slice(way.indexOf(feature)), feature];
      throw new Error(circle.map((from, place) => uses[from]?.[circle[place + 1] ?? '']).join(' → '));
    }
    if (settled.has(feature)) return;
    for (const to of Object.keys(uses[feature] ?? {})) visit(to, [...way, feature]);
    settled.add(feature);
  };
  for (const feature of Object.keys(uses)) visit(feature, []);
  // Keeps the test from passing when the glob or the pattern matches nothing.
  expect(settled.size).toBeGreaterThan(4);
});

test('effects are told their store: another may have been entered since the form was opened', () => {
  const readsStore = Object.entries(files)
    .filter(([file, text]) => !file.startsWith('./home/') && /withEffects\(|agent\./.test(text))
    // A list loads anew whenever it shows.
    .map(
      ([file, text]) => [file, text.replace(/ (always: \(\) => \({.*?}\)|refusal: .*?),\n/gs, '')] as const,
    )
    .filter(([, text]) => /currentStoreId\(|currentStore\.getState|hasStoreKey\(/.test(text));
  expect(readsStore.map(([file]) => file)).toEqual([]);
});
