import { expect, test } from 'vitest';
import type { Target } from '../game/SdkConfig.ts';
import { choose, LARGEST, packageOf } from './package.ts';

const LEVELS = ['commonScript', 'level3Script', 'level4Script', 'level5Script', 'levelScript'];

test.each<[Target, string[]]>([
  ['WX', [...LEVELS, 'mainScript']],
  ['QQ', ['mainScript']],
  ['Bilibili', LEVELS],
  ['ZFB', []],
])(
  'the package for %s has the subpackages that the game asks for, and nothing that hosts refuse',
  async (target, names) => {
    const code = await packageOf(target);
    const { subpackages } = JSON.parse(code.get('game.json')!) as { subpackages: { name: string }[] };
    expect(subpackages.map(({ name }) => name)).toEqual(names);
    expect([...code.values()].join('').match(/\beval\(|\bnew Function\b|\bimport\(/g)).toBeNull();

    const files = Array.from({ length: 300 }, (_, i) => [`bundle/local/prefab/${i}.json`, 100_000] as const);
    const chosen = choose(target, code, 300_000, new Map([...files, ['bundle/level/1.json', 1]]));
    const mine = chosen.length * 100_000 + 300_000;
    const main = code.get('game.js')!.length + (names.includes('mainScript') ? 300_000 : mine);
    expect([chosen.length > 10, chosen.includes('bundle/level/1.json')]).toEqual([true, false]);
    expect(main).toBeLessThan(LARGEST.main);
    expect([...code.values()].join('').length + mine).toBeLessThan(LARGEST.all);
  },
  60_000,
);
