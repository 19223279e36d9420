// A monkey has eaten the elixir, and fills the furnace with whatever is round before the old immortal is back. It wasn't for people: it was for the horses, against worms.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, carried, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Lets the slots and figures below take the bare word as a property, for what must not show when
 * the level starts.
 */
const hidden = true;
/**
 * The scarf's key ends in 9 because it goes with step 9, the sweet dumplings, so a new number
 * there needs a new key here. The acts named after wins follow the lines of the same name: he
 * worries as he asks in win3 and runs when win4 tells him where the toilet is.
 */
const monkey = animal('monkey', {
  mood: 'scared',
  slots: { du: { look: 'roundBelly' }, after_9: { look: 'scarf', color: 'red', hidden } },
  acts: {
    animation: { motion: 'shake', mood: 'scared' },
    at_win: { motion: 'still', mood: 'smug' },
    at_win3: { motion: 'think', mood: 'worried' },
    at_win4: { motion: 'run', mood: 'sick' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * Stands in the scene as `guest`, hidden until somebody comes. He has no act for win3, as that
 * line is the monkey's question.
 */
const sage = person('oldMan', {
  wears: 'scholar',
  color: 'gold',
  hair: 'topknot',
  hairColor: 'white',
  slots: { beard: { look: 'longBeard' }, fuchen: { icon: 'draw:whisk', at: 'handLeft', size: 120 } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'nod', mood: 'happy' },
    at_win2: { motion: 'talk', mood: 'neutral' },
    at_win4: { motion: 'point', mood: 'neutral' },
    at_lose: { motion: 'argue', mood: 'angry' },
  },
});
/**
 * One target for steps 1 to 9, so moving the cauldron means a change here too. It is a width, a
 * height and a place. `as const` keeps it a fixed tuple, where a plain array would widen to a mix
 * of numbers and objects in any order.
 */
const furnace = [190, 210, { at: [-235, -150] }] as const;

/**
 * Nine steps name what they take, and each name has to match a key in `scene`. Step 10 names
 * nothing and uses the tray, which is why one key is enough there. The bomb and the die can be
 * carried too, but no step takes them: they have answers under `vain` instead. The line `not_10`
 * carries the number of the door step, so the two change together.
 */
export default doorScene({
  id: 29789,
  name: '猴子偷仙丹',
  title: '炉子里装满九颗圆的再开门',
  levelType: '动脑',
  view: { at: [0, -150], width: 750 },
  bubbles: {
    talk1: { at: [0, -20], voice: 'boy' },
    talk2: { at: [235, 75], tail: 'right', voice: 'oldMan' },
  },
  lines: {
    start: ['talk1', '仙丹太香，一炉全让我吃了'],
    start2: ['talk1', '老头回来了，找圆的顶上'],
    not_10: ['talk1', '先别开，炉子一晃还是空的'],
    win: ['talk2', '九颗，一颗不少，那就好'],
    win2: ['talk2', '这药给天马打虫的，人吃了不行'],
    win3: ['talk1', '怎么个不行'],
    win4: ['talk2', '茅房出门左拐'],
    lose: ['talk2', '炉子空了，你肚子倒满了'],
  },
  vain: {
    zhadan: ['talk1', '圆是圆，炉子可不答应'],
    shuai: ['talk1', '方的不行，老头又不瞎'],
  },
  tray: { what: 'icon:key', count: 1, size: 100 },
  room: {
    heaven: picture(backdrop('heaven')),
    men: door(10, 'palaceGate'),
    lu: picture(drawProp('cauldron', { on: 1 }), { stands: [-235, -276], scale: 0.85 }),
  },
  scene: {
    mainSk: figure(monkey, { at: [0, -420], scale: 0.8 }),
    guest: figure(sage, { at: [235, -420], scale: 0.9, hidden }),
    yuebing: carried('icon:moon-cake', { at: [-310, -410], size: 100 }),
    zhu: carried('icon:prayer-beads', { at: [-190, -410], size: 100 }),
    qiu: carried('icon:ping-pong', { at: [120, -410], size: 100 }),
    putao: carried('icon:grapes', { at: [305, -410], size: 100 }),
    wanzi: carried('icon:dango', { at: [-280, 120], size: 100 }),
    mianqiu: carried('icon:yarn', { at: [-150, 200], size: 100 }),
    yanjing: carried('icon:eye', { at: [-20, 250], size: 100 }),
    kouzi: carried('icon:cookie', { at: [100, 160], size: 100 }),
    tangyuan: carried('sweetDumplings', { at: [-130, 70], size: 100 }),
    zhadan: carried('icon:bomb', { at: [110, 290], size: 100 }),
    shuai: carried('icon:game-die', { at: [-210, 300], size: 90 }),
  },
  steps: [
    { id: 1, tips: '拖动月饼到炉子', says: '月饼，五仁的，谁都不敢吃', area: furnace, takes: 'yuebing' },
    { id: 2, tips: '拖动佛珠到炉子', says: '珠子一串算一颗，心意到了', area: furnace, takes: 'zhu' },
    { id: 3, tips: '拖动乒乓球到炉子', says: '吃下去能蹦，算长力气', area: furnace, takes: 'qiu' },
    { id: 4, tips: '拖动葡萄到炉子', says: '葡萄炼一炼，就是葡萄干', area: furnace, takes: 'putao' },
    { id: 5, tips: '拖动丸子到炉子', says: '老头牙不好，丸子正合适', area: furnace, takes: 'wanzi' },
    { id: 6, tips: '拖动毛线球到炉子', says: '吃了暖和，从里往外暖', area: furnace, takes: 'mianqiu' },
    { id: 7, tips: '拖动眼珠到炉子', says: '它瞪我，我也瞪它', area: furnace, takes: 'yanjing' },
    { id: 8, tips: '拖动饼干到炉子', says: '饼干缺个口，就说月食', area: furnace, takes: 'kouzi' },
    { id: 9, tips: '拖动汤圆到炉子', says: '汤圆最像，我都想再吃一炉', area: furnace, takes: 'tangyuan' },
    { id: 10, tips: '最后拖动钥匙到门', area: DOOR },
  ],
});
