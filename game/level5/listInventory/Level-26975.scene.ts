// A wife has fallen silent, and so has her ear. What sleeps in there has been saying "do the dishes" for years.
// The village's television hangs on one ear.

import { drawIcon, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, picture, shadowless } from '../../../workshop/kit/index.ts';
import { LEFT, RIGHT, toolJobScene } from './toolJob.scene.ts';

/**
 * Shared by the ear and its reddish copy, which lies exactly over it until the salve of step 9.
 * The web, the drop areas and the creatures have their own coordinates, so they do not follow when
 * this is moved.
 */
const EAR = [95, -330] as const;
/**
 * Little needs it here, because the level empties the ear: web, fish, mosquito, ingot and sleeper
 * are in view from the start. The parrot is what waits, once for the game and once for the result
 * page.
 */
const hidden = true;
/**
 * Drawn large beside the ear in the game and again on the result page. Her moods follow the
 * ending: shock when the parrot speaks, then love at win2, when she learns who has been calling
 * all along.
 */
const wife = person('mother', {
  mood: 'bored',
  acts: {
    while_each: { motion: 'still', mood: 'happy' },
    at_lose: { motion: 'still', mood: 'cry' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_win2: { motion: 'still', mood: 'love' },
  },
});
/**
 * His moods run against hers: while she is charmed, he ends up praying in tears at win3, where he
 * begs for the bird to be put back. In the game he stands small at the side.
 */
const husband = person('father', {
  mood: 'worried',
  acts: { at_win: { motion: 'still', mood: 'shocked' }, at_win3: { motion: 'pray', mood: 'cry' }, at_lose: 'cry' },
});
/** Somebody in there has lost it: another one sticks out of the ear. */
const pinkFeather = drawing(() =>
  drawIcon('feather')
    .svg()
    .replace(/#e6ecf7/gi, '#ff7fc2')
    .replace(/#a9b7d1/gi, '#f70a8d')
    .replace(/#8a9bbd/gi, '#b8066a'),
);
/**
 * One slow pulse for whatever belongs to the sleeper: the sleep sign, the feather sticking out,
 * and later the parrot. Sharing it keeps them on the same beat, which hints that they are one
 * creature.
 */
const snores = component('NodeAnimation', { motion: 'beat', size: 6, seconds: 1.6 });

/**
 * The before_ names do double work: they say how long a picture stays and serve as drop targets,
 * so `swab before_4` drags onto the fish. Renumbering a step therefore touches pictures, places,
 * lines and conditions. Cotton comes first, since the other four cures list step 1. Salve ends
 * step 4, so cotton and then salve with the fish still inside loses. The scoop may come before or
 * after those two, but the feather needs it done. Steps 2 and 6 are traps: pliers or needle on the
 * ear lose the level.
 */
export default toolJobScene({
  id: 26975,
  name: '帮助修复耳朵',
  title: '帮助修复耳朵',
  levelType: '动脑',
  warns: true,
  view: { at: [0, 20], width: 640 },
  bubbles: {
    talk1: { at: [-170, 235], who: 'wife' },
    talk2: { at: [260, -90], who: 'husband', tail: 'right' },
    bird: { at: [110, 150], voice: 'boy', who: 'after_win' },
  },
  lines: {
    start: ['talk2', '老婆三天没喊我洗碗了，我害怕'],
    start2: ['talk1', '你说啥，我耳朵坏了'],
    begin: ['talk2', '这网跟棉花糖一样，碰啥粘啥'],
    warn_swab: ['talk2', '网还挡着，伸进去就粘住'],
    warn_salve: ['talk2', '药一抹，鱼可就住下不走了'],
    warn_scoop: ['talk2', '网还挡着，一勺全是丝'],
    warn_feather: ['talk2', '它怕挤，屋里还有别人就不出来'],
    warn_pliers: ['talk2', '别夹，里头住着谁还不知道'],
    warn_needle: ['talk1', '打一针，我就更听不见了'],
    no_1: ['talk1', '蜘蛛网还在，啥都粘住了'],
    no_10: ['talk1', '元宝还堵着门，它撞头了'],
    no_4: ['talk1', '鱼还在游，耳朵里哗哗响'],
    no_9: ['talk1', '蚊子还在耳垂上，当耳坠呢'],
    lose: ['talk1', '这下我只听得见打折了'],
    lose2: ['talk2', '那碗还洗吗'],
    win: ['bird', '老公，去洗碗'],
    win2: ['talk1', '原来一直是它在喊，真懂事'],
    win3: ['talk2', '快塞回去'],
  },
  vain: {
    before_1: {
      ear: { brought: ['talk2', '粘住了，小的裹不住，它比脸大'] },
    },
    before_4: {
      fish: {
        scoop: ['talk1', '舀走一勺，又漏回来一勺'],
        brought: ['talk1', '鱼不肯走，它说水还在呢'],
      },
    },
    before_9: { mosquito: { brought: ['talk1', '蚊子啥都不怕，就怕药味'] }, ear: { salve: 'no_9' } },
    before_10: { ingot: { brought: ['talk2', '别碰，那个，那个就是耳屎'] } },
    before_11: { hole: { brought: ['talk1', '它说梦话，怎么也是洗碗'] } },
    else: [
      ['talk1', '你说啥，大点声'],
      ['talk2', '轻点，她还有一只耳朵听着呢'],
    ],
  },
  tools: {
    cotton: [drawProp('foam', { color: '#ffffff' }), '棉花'],
    pliers: ['pliers', '钳子'],
    swab: ['cottonSwab', '棉签'],
    needle: ['icon:syringe', '针'],
    salve: ['tube', '药膏'],
    scoop: ['icon:spoon', '挖耳勺'],
    feather: [pinkFeather, '羽毛'],
  },
  places: {
    ear: '耳朵',
    before_1: '蜘蛛网',
    before_4: '水里的鱼',
    before_9: '蚊子',
    before_10: '金元宝',
    before_11: '耳洞',
  },
  last: 11,
  judged: ['win2', 'lose'],
  page0: {
    wife: figure(wife, LEFT),
    husband: figure(husband, RIGHT),
    after_win2: picture('icon:parrot', { stands: [-10, -36], size: 190, hidden, has: [snores] }),
  },
  steps: [
    {
      id: 1,
      takes: 'cotton',
      onto: ['before_1', 'ear'],
      works: 'rub',
      tips: '拖动棉花到蜘蛛网',
      says: ['talk1', '难怪你说情话我都没收到'],
    },
    {
      id: 4,
      takes: 'swab',
      onto: 'before_4',
      works: 'dab',
      unless: 1,
      says: ['talk1', '哗哗响了半年，我以为天天下雨'],
    },
    {
      id: 9,
      takes: 'salve',
      onto: 'before_9',
      works: 'rub',
      unless: 1,
      ends: 4,
      errorTips: '您的操作已失误，棉签要在药膏之前使用',
      says: ['talk1', '蚊子天天来我这听八卦'],
    },
    {
      id: 10,
      takes: 'scoop',
      onto: ['before_10', 'hole'],
      works: 'dab',
      unless: 1,
      says: ['talk2', '金元宝，我藏的，不是，我捡的'],
    },
    {
      id: 11,
      takes: 'feather',
      onto: ['before_11', 'hole', 'before_11b'],
      works: 'dab',
      unless: [1, 10],
      says: ['talk1', '痒，里面有谁在伸懒腰'],
    },
    {
      id: 2,
      takes: 'pliers',
      onto: 'ear',
      works: 'shake',
      trap: '您已游戏失败，不能拖动钳子到耳朵',
      says: ['talk1', '疼疼疼，你拧的是我耳朵'],
    },
    {
      id: 6,
      takes: 'needle',
      onto: 'ear',
      works: 'dab',
      trap: '您已游戏失败，不能拖动针到耳朵',
      says: ['talk1', '耳朵睡着了，叫都叫不醒'],
    },
  ],
  game: {
    room: picture(backdrop('livingRoom')),
    wife: figure(wife, { at: [-205, -960], scale: 2.3 }),
    bigEar: picture(shadowless('bigEar'), { stands: EAR }),
    before_9b: picture(shadowless('bigEar'), { stands: EAR, tint: '#ff9a9a', opacity: 150 }),
    ear: area([330, 560], { at: [95, -20] }),
    fish: area([150, 150], { at: [120, 130] }),
    mosquito: area([110, 110], { at: [85, -255] }),
    ingot: area([110, 80], { at: [62, -90] }),
    hole: area([110, 110], { at: [58, 0] }),
    before_11b: picture(pinkFeather, { at: [106, -14], size: 86, angle: -50, has: [snores] }),
    before_11: picture('zzz', { at: [58, 0], size: 110, has: [snores] }),
    before_10: picture('ingot', { at: [62, -90], size: 110 }),
    before_4: picture(collage(['puddle', 0, -42, 150], ['icon:fish', 0, 0, 110]), { at: [120, 130], size: 150 }),
    before_9: picture('icon:mosquito', { at: [85, -255], size: 110 }),
    before_1: picture('icon:spider-web', { at: [95, 0], size: 420, opacity: 220 }),
    after_win: picture('icon:parrot', { at: [120, 30], size: 230, hidden, has: [snores] }),
    husband: figure(husband, { at: [270, -345], scale: 0.5 }),
  },
});
