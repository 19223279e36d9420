// Collects all things of a level that have a name, with their picture at the moment when a player reads that name: in a tip, on a
// card, on a button.

import { assets } from '../engine/assets.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { deedsIn, namesIn } from '../game/stagecraft/tipWords.ts';
import { hurdlesOn } from '../game/stagecraft/ways.ts';
import { findPlays } from './levels.ts';
import { drawnFiles, type Portrait, placePortrait, portrait } from './painter.ts';
import { newWorld, quickHands } from './play.ts';
import { Player } from './player.ts';
import { openLevel } from './room.ts';

/** A picture with what it is called. */
export interface Named extends Portrait {
  readonly name: string;
  readonly level: number;
}

/** Whether a node has no picture, and only marks a place. */
const isBare = (node: Node) => node.all().every(one => !one.get(Sprite));

const MOST_LETTERS = 10;
/** Wider groups are no cards, but the scene. */
const CARD = 340;

/** Cards and buttons that can be seen, with their words. */
const cardsIn = (level: Node) =>
  level.all().flatMap(label => {
    const [card, text] = [label.parent, label.get(Label)?.text.trim() ?? ''];
    const isCard = card && label.live && label.opacity > 0 && card.name !== 'talk' && card.name !== 'msg';
    if (!isCard || !/\p{Script=Han}/u.test(text) || card.worldBox().width > CARD) return [];
    return [{ card, label, text }];
  });

export async function namedIn(level: number): Promise<Named[]> {
  const play = (await findPlays(level))?.win;
  if (!play) throw new Error(`there is no level ${level}`);
  newWorld();
  assets.files = drawnFiles();
  const room = await openLevel(level);
  const found: Named[] = [];
  const told = new Set<string>();
  const add = async (name: string, node: Node, label?: Node) => {
    const key = `${name} ${node.id}`;
    if (!name || name.length > MOST_LETTERS || told.has(key)) return;
    told.add(key);
    const seen = (await portrait(node, label)) ?? (!label && isBare(node) ? await placePortrait(node) : undefined);
    if (seen) found.push({ name, level, ...seen });
  };
  const look = async () => {
    const story = room.component;
    for (const id of story.tipHelper?.openSteps ?? []) {
      const way = story.wayTo(story.stepOf(id));
      const text = story.tipHelper!.getData(id)?.tips;
      if (!way?.thing.live || !text) continue;
      const deeds = deedsIn(text);
      const [deed = ''] = (deeds.at(-1 - hurdlesOn(way)) ?? deeds[0]!).split('，');
      const [thing, onto] = namesIn(deed, way.onto !== undefined);
      await add(thing, way.thing);
      if (onto && way.onto?.live) await add(onto, way.onto);
    }
    for (const { card, label, text } of cardsIn(room.level)) await add(text, card, label);
  };
  await play(new Player(room, quickHands, look) as never).catch(() => {}); // what was seen until then is enough: `npm run play` tells the rest
  room.leave();
  return found;
}
