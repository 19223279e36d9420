// Walks through the game in its own page: finds what a player would look for, and asks for a real finger to touch it.

import { assets } from '../../engine/assets.ts';
import type { Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { stage } from '../../engine/stage.ts';
import { insideLevel } from '../../game/common/window.ts';
import { ManageCtl } from '../../game/ManageCtl.ts';
import { MyConstans } from '../../game/SdkConfig.ts';
import { paperOf } from '../../game/stagecraft/talk.ts';
import { type Hands, type Play, Player } from '../../player/player.ts';
import { type Level, listenToEnds, type Outcome, type Room } from '../../player/room.ts';
import { hindrance, touchPlace } from '../../player/sight.ts';

declare global {
  /** Moves the real pointer; places are shares of the screen, from its upper left corner. */
  function finger(act: 'down' | 'move' | 'up', x: number, y: number): Promise<void>;
}

/** The game runs only while its player waits, so that a busy machine plays like a fast one. */
const FRAME = 1 / 60;
const FRAMES_AT_ONCE = 10;
const PATIENCE_SECONDS = 60;

const step = stage.step.bind(stage);
stage.step = () => {};

async function wait(seconds: number): Promise<void> {
  for (let frames = Math.ceil(seconds / FRAME); frames > 0; frames -= FRAMES_AT_ONCE) {
    do await new Promise(requestAnimationFrame);
    while (assets.loading > 0);
    for (let i = Math.min(frames, FRAMES_AT_ONCE); i > 0; i--) step(FRAME);
  }
}

const onPage = ({ x, y }: Point) => [x / stage.width, 1 - y / stage.height] as const;
const hands: Hands = {
  down: place => finger('down', ...onPage(place)),
  move: place => finger('move', ...onPage(place)),
  up: () => finger('up', 0, 0),
  wait,
};

const live = (name: string) => stage.root.all().filter(node => node.live && node.name === name);
const withWords = (words: string) => stage.root.all().filter(node => node.live && node.get(Label)?.text === words);

async function until<T>(look: () => T | undefined | false, complaint: string): Promise<T> {
  for (let waited = 0; waited < PATIENCE_SECONDS; waited += 0.2) {
    const found = look();
    if (found) return found;
    await wait(0.2);
  }
  throw new Error(complaint);
}

async function touch(find: () => readonly Node[], what: string): Promise<void> {
  let why: string | undefined;
  const look = () => {
    const node = find().at(-1);
    why = node ? hindrance(node) : `there is no ${what}`;
    return node && !why ? touchPlace(node) : undefined;
  };
  await until(look, '').catch(() => {
    throw new Error(`cannot tap ${what}: ${why}`);
  });
  await wait(0.5); // what has just come may still be growing
  await hands.down(look()!);
  await wait(0.1);
  await hands.up();
}

/** The level that the game shows now, told and revived as a player would. */
async function openRoom(): Promise<Room> {
  const level = await until(
    () =>
      live('contentNode')
        .at(-1)
        ?.children.find(node => node.live),
    'no level comes',
  );
  const { goOn, ...ends } = listenToEnds();
  return {
    ...ends,
    level,
    component: level.components[0] as Level,
    async revive() {
      await touch(() => live('btnRevive'), 'the button "btnRevive"');
      goOn();
    },
  };
}

const plays = import.meta.glob<Readonly<Record<string, Play>>>('../../game/**/Level-*.play.ts');

const guide = {
  tap: (name: string) => touch(() => live(name), `"${name}"`),
  tapWords: (words: string) => touch(() => withWords(words), `"${words}"`),
  see: async (name: string) => void (await until(() => live(name).length > 0, `"${name}" does not come`)),
  /** The words on a thing. */
  read: (name: string) => live(name).flatMap(node => node.all().flatMap(part => part.get(Label)?.text ?? [])),
  /** Opens a level from the list. Some hosts begin in the first one. */
  async enter(name: string) {
    await until(() => live('levelView').length + live('btnTip').length > 0, 'the game does not start');
    if (live('btnTip').length === 0) await guide.tapWords(name);
    await guide.ready();
  },
  /** Opens any level, whatever the player has won so far. */
  async open(id: number) {
    const { gameData, myMsgCtl } = ManageCtl;
    gameData.setCurModeId(1);
    gameData.setCurDevId(-id);
    myMsgCtl.emit('showGameView');
    await openRoom().then(room => room.leave());
  },
  /** What somebody says now, and whether all of it lies in the level. */
  async hear() {
    const isFilled = () => Math.abs(stage.width / stage.height - innerWidth / innerHeight) < 0.01;
    while (!isFilled()) await new Promise(requestAnimationFrame); // the window has just changed its size, and the game waits
    await wait(0.3);
    const isSaid = (node: Node) => node.live && node.parent?.name === 'talk' && node.opacity === 255;
    const bubble = await until(() => stage.root.all().find(isSaid), 'nobody says anything');
    const { x, y, width, height } = paperOf(bubble);
    const [from, to] = [insideLevel({ x, y }), insideLevel({ x: x + width, y: y + height })];
    const isRead = from.x === x && from.y === y && to.x === x + width && to.y === y + height;
    return { line: bubble.child('text')!.get(Label)!.text, isRead };
  },
  /** Waits until the level on the screen takes touches. */
  async ready(): Promise<void> {
    const room = await openRoom();
    await until(() => room.component.takesTouches, 'the level takes no touches');
    room.leave();
  },
  /** Plays the level on the screen by one of its walkthroughs, which must end like this. */
  async play(name: 'win' | 'lose', end: Outcome = 'won') {
    const room = await openRoom();
    const id = -ManageCtl.gameData.getCurDevId();
    const load = Object.entries(plays).find(([path]) => path.endsWith(`/Level-${id}.play.ts`))![1];
    const player = new Player(room, hands);
    await (await load())[name]!(player as never);
    const outcome = await player.outcome();
    room.leave();
    if (outcome !== end) throw new Error(`level ${id} is ${outcome}`);
    return id;
  },
  /** The player's progress, as a text. */
  progress() {
    const { gameData } = ManageCtl;
    return JSON.stringify({
      levels: gameData.getPassLvCount(),
      gold: gameData.getGold(),
      built: gameData.getBuildDoneCount(),
      sections: [1, 2, 3, 4].reduce((sum, plot) => sum + gameData.getPlotDataById(plot).passLv, 0),
      challenges: gameData.getDailyChallengeInfo().doneCount,
      tips: gameData.getPropCountById(MyConstans.propId.tip),
      keys: gameData.getPropCountById(MyConstans.propId.unlock),
      signed: gameData.getSignInInfo().done,
      quiet: 1 - gameData.getMusicSwitch(),
    });
  },
};
export type Guide = typeof guide;

Object.assign(globalThis, { guide });
