// The cast of 《半饱宫》, a serial about a palace in which nobody gets enough to eat. What somebody eats tells who it is.

import { animal, type PropName, person } from '../../../art/index.ts';
import type { Actor } from '../../../workshop/kit/index.ts';
import { known } from './chart.scene.ts';

/**
 * For those whom colour alone tells apart, such as 饺贵妃 in pink and 面妃 in sky. Whoever needs a mood
 * or other hair calls `person('consort', …)` directly, as 糖贵人 does with orange and joy.
 */
const consort = (color: 'pink' | 'sky' | 'purple' | 'teal' | 'green' | 'yellow' | 'orange' | 'white' | 'wine') =>
  person('consort', { color });
/**
 * Each name leads to a pair read by position: the figure at 0, its food at 1, so the two must not
 * be swapped. `satisfies` checks every pair but keeps the names as literal keys; a plain
 * `Record<string, …>` annotation would widen `Courtier` to any string. The figures are made once,
 * when the module loads, so `courtier('皇后')` hands out the same object at each call.
 */
const CAST = {
  皇上: [person('emperor', { mood: 'hungry' }), 'icon:fortune-cookie'],
  皇后: [person('empress'), 'icon:old-key'],
  太后: [person('oldWoman', { hair: 'palace', wears: 'palace', color: 'purple' }), 'icon:moon-cake'],
  饺贵妃: [consort('pink'), 'icon:dumpling'],
  面妃: [consort('sky'), 'icon:steaming-bowl'],
  粥嫔: [consort('white'), 'icon:bowl-with-spoon'],
  糖贵人: [person('consort', { color: 'orange', mood: 'joy' }), 'icon:candy'],
  辣常在: [person('consort', { color: 'red', mood: 'angry' }), 'icon:hot-pepper'],
  柠答应: [person('consort', { color: 'yellow', mood: 'sad' }), 'icon:lemon'],
  蒜美人: [person('consort', { color: 'green', mood: 'smug' }), 'icon:garlic'],
  冰妃: [person('consort', { color: 'blue', mood: 'neutral', hair: 'long' }), 'icon:shaved-ice'],
  瓜公主: [person('princess', { hairColor: 'black' }), 'icon:watermelon'],
  太子: [person('boy', { wears: 'scholar', color: 'yellow', hair: 'topknot' }), 'icon:lollipop'],
  饭团郡主: [person('girl', { wears: 'palace', hair: 'buns', hairColor: 'black' }), 'icon:rice-ball'],
  胖王爷: [
    person('boss', {
      wears: 'scholar',
      color: 'purple',
      hair: 'topknot',
      slots: { cheeks: { look: 'puffyCheeks' } },
    }),
    'icon:poultry-leg',
  ],
  瘦王爷: [person('scholar', { build: 'slim', mood: 'sad' }), 'icon:bone'],
  丞相: [person('official'), 'icon:fish'],
  谏官: [person('official', { color: 'green', mood: 'angry' }), 'icon:cucumber'],
  将军: [
    person('man', {
      wears: 'scholar',
      color: 'navy',
      hair: 'topknot',
      mood: 'angry',
      slots: { beard: { look: 'beard' } },
    }),
    'icon:onion',
  ],
  状元: [person('scholar', { color: 'red', mood: 'happy' }), 'icon:egg'],
  画师: [person('scholar', { color: 'teal', hair: 'long' }), 'icon:flatbread'],
  太医: [person('oldMan', { wears: 'scholar', color: 'green' }), 'icon:herb'],
  御厨: [person('chef'), 'icon:pot-of-food'],
  馒公公: [person('eunuch', { build: 'fat' }), 'steamedBun'],
  小勺子: [person('eunuch', { color: 'green', mood: 'happy' }), 'icon:spoon'],
  小筷子: [person('eunuch', { color: 'brown', mood: 'worried' }), 'icon:chopsticks'],
  姜嬷嬷: [person('oldWoman', { wears: 'palace', color: 'brown', mood: 'angry' }), 'icon:ginger-root'],
  豆花: [person('servant'), 'icon:beans'],
  小葱: [person('servant', { color: 'green', hair: 'twinTails' }), 'icon:leafy-green'],
  刺客: [person('thief', { mood: 'hungry' }), 'icon:dango'],
  御猫: [animal('cat'), 'icon:fried-shrimp'],
  旺财: [animal('dog'), 'icon:meat-on-bone'],
} satisfies Record<string, readonly [Actor, PropName]>;

/**
 * Follows the keys of `CAST`: a new entry is a valid name at once, and a misspelt or removed one
 * fails in the type check, not in play.
 */
export type Courtier = keyof typeof CAST;
/**
 * In the order written above, from 皇上 to 旺财, so an entry put in between moves the index of all
 * after it. The cast is needed because `Object.keys` is typed as `string[]`.
 */
export const COURT = Object.keys(CAST) as Courtier[];
/** The figure, from head to foot. */
export const courtier = (name: Courtier) => CAST[name][0];
/** Its food. */
export const mealOf = (name: Courtier): PropName => CAST[name][1];
/**
 * Gives `known` both halves of the pair, the figure first and then the food, and calls it anew
 * each time, whereas `courtier` and `mealOf` just read one half.
 */
export const faceOf = (name: Courtier) => known(CAST[name][0], CAST[name][1]);
