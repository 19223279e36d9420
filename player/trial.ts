// Helpers for tests that play a level and look into it: a real one, or a family's base with a scene of the test's own.

import { assets } from '../engine/assets.ts';
import type { Component } from '../engine/component.ts';
import { Texture } from '../engine/picture.ts';
import { type ComponentClass, offerComponents } from '../engine/prefab.ts';
import { compileLevel } from '../workshop/compile.ts';
import { propertyList } from '../workshop/index.ts';
import type { LevelScene } from '../workshop/kit/scene.ts';
import { figureText } from '../workshop/quick.ts';
import { newWorld, quickHands } from './play.ts';
import { Player } from './player.ts';
import { type Level, openLevel, prefabAddress } from './room.ts';

/** The level's component. A test casts it to the class that it knows. */
type Visited = Component & Pick<Level, 'takesTouches'>;

async function enter(id: number, problems: readonly string[]) {
  const room = await openLevel(id);
  /** Leaves the level, and throws whatever went wrong in it. */
  const leave = () => {
    room.leave();
    if (problems.length > 0) throw new Error(problems.join('\n'));
  };
  return { level: room.component as Visited, player: new Player<string>(room, quickHands), leave };
}

/** Opens a level of the game. */
export const visitLevel = (id: number) => enter(id, newWorld());

/** Opens a level with this scene and this class. */
export function tryLevel(scene: LevelScene, type: ComponentClass) {
  const problems = newWorld();
  offerComponents({ Trial: type });
  const { prefab, files } = compileLevel({ ...scene, component: 'Trial' }, {});
  const recipeAt = (address: string) => [...files].find(([name]) => address.includes(`${name}.`))?.[1];
  assets.files = {
    async text(address) {
      if (address === prefabAddress(scene.id)) return JSON.stringify(prefab);
      const recipe = recipeAt(address);
      if (recipe?.kind === 'sheet') return propertyList(recipe.frames);
      if (recipe?.kind === 'figure') return figureText(recipe.recipe, address);
      return '{"pages":[]}';
    },
    texture: async address => new Texture(address, 1, 1),
    sound: async () => ({ seconds: 1 }),
  };
  return enter(scene.id, problems);
}
