/*
 * Plays the level through to its end with the moves a player could make. In each round the first
 * man takes the free sofa, his partner follows him, and the man she leaves alone is the next to be
 * joined.
 */
import type { Play, Player } from '../../../player/player.ts';
import type scene from './Level-28663.scene.ts';

/**
 * Has to match the layouts of the scene, as it also tells which sofa is free.
 */
const LAYOUTS = [6, 6, 5] as const;

/** Somebody gives up his seat, and from then on there is always room beside somebody. */
export const win: Play<typeof scene> = async player => {
  const hands = player as unknown as Player<string>;
  const seated = () => hands.looksAt('imgNode').filter(({ name }) => /^s?he\d/.test(name));
  const sofaOf = (name: string) => {
    const [star] = seated().filter(one => one.name === name);
    const sofas = hands.looksAt('groups');
    // Seats are 57 from the middle of their sofa and 189 from the next one, so 100 finds just one.
    return sofas.find(({ x, y }) => Math.abs(x - star!.x) < 100 && Math.abs(y - star!.y) < 90)!.name;
  };
  let first = 1;
  for (const count of LAYOUTS) {
    await hands.until(() => hands.sees(`he${first}`), 'nobody else comes');
    await hands.wait(0.6);
    await hands.drag(`he${first}`, `group${count + 1}`);
    let waits = first;
    for (let pair = 0; pair < count; pair++) {
      await hands.wait(0.6);
      await hands.drag(`she${waits}`, sofaOf(`he${waits}`));
      await hands.wait(0.6);
      const lonely = seated().filter(one => {
        const sofa = sofaOf(one.name);
        return seated().filter(other => sofaOf(other.name) === sofa).length === 1;
      });
      // After the last couple nobody is alone, and waits no longer matters.
      const he = lonely.find(({ name }) => name.startsWith('he'));
      if (he) waits = Number(he.name.replace('he', ''));
    }
    first += count;
  }
  await hands.wait(4);
  await hands.drag('sweeper', 'host');
};
