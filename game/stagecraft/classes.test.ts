import { expect, test } from 'vitest';
import { findModule } from '../../player/modules.ts';
import { namesLike } from '../../workshop/files.ts';
import { ZovivLevelBase } from './ZovivLevelBase.ts';

/** The engine's `Component` is the first of them. */
const MOST = 5;

function classesOf(type: object): string[] {
  const above: object = Object.getPrototypeOf(type);
  return above === Function.prototype ? [] : [...classesOf(above), (above as { name: string }).name];
}

test('whoever reads a level has few classes to read before it', async () => {
  const types = await Promise.all(namesLike(/^([A-Z]\w*Level(?:Base)?)\.ts$/).map(findModule));
  const chains = types
    .filter(type => type.prototype instanceof ZovivLevelBase)
    .map(type => [...classesOf(type), type.name]);
  expect(chains.length).toBeGreaterThan(0);
  expect(chains.filter(chain => chain.length > MOST).map(chain => chain.join(' > '))).toEqual([]);
});
