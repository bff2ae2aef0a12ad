/*
 * Compares the colour, size and text style tables with values parsed from the text that an
 * external command prints, so it needs that command on the machine.
 */
import { execFileSync } from 'node:child_process';
import { Color, SubCategoryColors } from './color';
import { Dimen } from './dimen';
import { textStyle, tsParent } from './textStyle';

test('names', () => {
  const t = execFileSync('/work/shared/spec/part', ['2.102'], { encoding: 'utf8' });
  // Without such a line this is undefined, and the next statement throws, which fails the test.
  const line = t.split('\n').find((l) => l.startsWith('The 151 entries'))!;
  const want = [...line.matchAll(/`(\w+)`/g)].map((m) => m[1]!).filter((n) => n !== 'textStyle');
  expect(want.length).toBe(151);
  // Both lists are sorted, so the order of declaration does not matter here.
  expect(Object.keys(textStyle).sort()).toEqual([...want].sort());
  expect(Object.keys(tsParent).length).toBe(27);
  const c = execFileSync('/work/shared/spec/part', ['2.101'], { encoding: 'utf8' });
  const pairs = [...c.matchAll(/`(\w+)` "((?:#|rgba)[^"]*)"/g)].map((m) => [m[1]!, m[2]!]);
  const mine = { ...Color } as Record<string, string>;
  const w = Object.fromEntries(pairs);
  // Here order does count: the two extra colours must be declared in this sequence.
  expect(Object.keys(mine).filter((k) => !(k in w))).toEqual(['GP_RED', 'HOME_BLUE']);
  // The name stands on both sides so that a failure shows which colour differs.
  for (const [k, v] of pairs) expect([k, mine[k!]]).toEqual([k, v]);
  expect(Object.keys(Dimen).length).toBe(28);
  for (const r of t.matchAll(/^\| `(\w+)` \| (\d+) \| "(.*?)" \|/gm))
    expect((tsParent as any)[r[1]!]).toEqual({ fontSize: Number(r[2]), fontFamily: r[3] });
  console.log(pairs.length, textStyle);
});
