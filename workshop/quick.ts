// The same files for a game without a screen: sizes, names and lengths, with nothing drawn and nothing played.

import type { Files } from '../engine/assets.ts';
import { Texture } from '../engine/picture.ts';
import type { FileRecipe } from './compile.ts';
import { recipeAt, textAt } from './index.ts';
import { type Actor, picturesOf, skeletonOf } from './kit/figure.ts';
import { sheetOf } from './pack.ts';

/** The recipes of textures. */
export const recipes = new WeakMap<Texture, FileRecipe>();

const missing = (address: string) => new Error(`there is no file ${address}`);

/** The text of a figure's file: its skeleton, or the atlas of all its pictures. */
export function figureText(recipe: Actor, address: string): string {
  if (address.endsWith('.json')) return JSON.stringify(skeletonOf(recipe));
  const regions = [...picturesOf(recipe).keys()].map(name => `${name}\nbounds:0,0,1,1`);
  return ['page.png', 'size:1,1', ...regions].join('\n');
}

export function quickFiles(): Files {
  return {
    async text(address) {
      const recipe = await recipeAt(address);
      if (recipe?.kind === 'figure' && /\.(json|atlas)$/.test(address)) return figureText(recipe.recipe, address);
      const text = await textAt(address);
      if (text === undefined) throw missing(address);
      return text;
    },
    async texture(address) {
      const recipe = await recipeAt(address);
      if (!address.endsWith('.png') || !recipe || recipe.kind === 'sound') throw missing(address);
      const { width, height } =
        recipe.kind === 'figure'
          ? { width: 1, height: 1 }
          : recipe.kind === 'sheet'
            ? sheetOf(recipe.frames).sheet
            : recipe.art.box();
      const texture = new Texture(address, width, height);
      recipes.set(texture, recipe);
      return texture;
    },
    async sound(address) {
      const recipe = await recipeAt(address);
      if (recipe?.kind === 'sound') return { seconds: 'says' in recipe.sound ? recipe.sound.seconds : 1 };
      throw missing(address);
    },
  };
}
