// They move house, and the removal men won't touch the dumbbells. So everybody carries one. They move across the landing.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  figure,
  group,
  picture,
  row,
  shadowless,
  shelf,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';

/**
 * Marks what must wait for a step or a gesture. Things such as wang, area10 and the lower mouse
 * are brought in by the level's boxes, where the names under brings must match the keys in game.
 */
const hidden = true;
/**
 * Shared by the dumbbells that hang in the air, the spider's and the mouse's, so one change moves
 * both. The fish and the vase use the smaller, quicker waves.
 */
const lifts = [component('NodeAnimation', { motion: 'float', size: 16, seconds: 1 })];
/** A flower among flowers. */
const waves = [component('NodeAnimation', { motion: 'float', size: 6, seconds: 0.8 })];
/** Lifted by whoever has no hands. */
const lifted = (x: number, y: number, size = 90) => picture('dumbbell', { at: [x, y], size, hidden, has: lifts });

/**
 * Every person below gets this hidden dumbbell in the right hand, and an act brings it out by
 * naming iron in its shows. The const assertion keeps 'handRight' a literal type, where a plain
 * object would widen it to string.
 */
const slots = { iron: { icon: 'draw:dumbbell', at: 'handRight', size: 120, hidden } } as const;
/**
 * What a person does on being given a dumbbell. Each one files it under the number of their own
 * step, as in at_5 for the mother, and that key alone decides who starts lifting when.
 */
const trains = { motion: 'wave', mood: 'joy', shows: ['iron'] } as const;
/**
 * The print in poster is 148 by 203, so this sheet shows as a white border of 8 on each side: (164
 * - 148) / 2 and (219 - 203) / 2. Resize the two together.
 */
const paper = drawing(
  () => rect(0, 0, 164, 219, '#fffdf6', 6),
  () => ({ x: 0, y: 0, width: 164, height: 219 }),
);
/**
 * The name becomes the figure's key in the scene, and the bubbles nan_talk and nv_talk look for
 * idol1 and idol2 through who, so a new name must be changed there as well. The height is fixed at
 * 195, and the drop areas area1 and area2 repeat it along with the x of their poster: -120 and 50.
 * Move a poster and its area has to follow by hand.
 */
const poster = (name: string, who: ReturnType<typeof person>, x: number, palette: 'day' | 'evening') =>
  picture(
    paper,
    { at: [x, 195] },
    {
      print: window([148, 203], {
        gym: picture(backdrop('gym', palette), { scale: 0.32 }),
        [name]: figure(who, { at: [-8, -105], scale: 0.39 }),
      }),
    },
  );
/**
 * His dumbbell is dropped on area1, which lies over the whole poster, and not on this figure.
 */
const strongman = person('athlete', { mood: 'smug', slots, acts: { at_1: trains } });
const strongwoman = person('woman', {
  hair: 'ponytail',
  wears: 'tshirt',
  color: 'pink',
  mood: 'smug',
  slots,
  acts: { at_2: trains },
});
/**
 * She holds her dumbbell from step 5 on, so both closing acts name iron in shows again, as the new
 * act would otherwise not ask for it. There is no act for win2, when the neighbour speaks.
 */
const mother = person('mother', {
  mood: 'worried',
  slots,
  acts: {
    at_5: trains,
    at_win: { motion: 'still', mood: 'shocked', shows: ['iron'] },
    at_win3: { motion: 'point', mood: 'joy', shows: ['iron'] },
  },
});
const baby = person('baby', { pose: 'floor', mood: 'happy', slots, acts: { at_6: trains } });
/**
 * Hidden behind the door until longClick9 is held. His act at win3 answers the mother's line of
 * that moment, and names iron again for the same reason as hers.
 */
const neighbour = person('oldMan', {
  mood: 'happy',
  slots,
  acts: { at_9: trains, at_win3: { motion: 'still', mood: 'shocked', shows: ['iron'] } },
});
/**
 * He stands inside the small window called outside, so his dumbbell goes to area10 in front of it.
 * That area stays hidden until LSlide10 is swiped, which keeps step 10 shut while the shutters
 * are.
 */
const father = person('father', { mood: 'cold', slots, acts: { at_10: trains } });
/**
 * The spread keeps the shared iron and adds the poster in the other hand. Step 13 comes before
 * step 12 here, since 12 lists 13 in its after: first she gets the poster, then she lifts. In
 * at_12 the new shows must follow the spread of trains, because the later key wins; the other way
 * round, only iron would be named and the poster left out.
 */
const girl = person('girl', {
  mood: 'bored',
  slots: { ...slots, idol: { icon: 'draw:poster', at: 'handLeft', size: 110, hidden } },
  acts: {
    at_13: { motion: 'jump', mood: 'love', shows: ['idol'] },
    at_12: { ...trains, shows: ['iron', 'idol'] },
  },
});

/**
 * One place for both doors, the open landing and the closed longClick9, so that the one takes over
 * exactly where the other stood. The neighbour at x 280 fits between its edges, 290 - 80 = 210 and
 * 290 + 80 = 370.
 */
const DOOR = { stands: [290, -250], size: [160, 330] } as const;

/**
 * The steps name neither a dumbbell nor a target, because any of the twelve will do; the level's
 * boxes pair the ids with the targets, and the ids must agree in both. The count of 12 in irons
 * equals the numbered steps without the extra 13, so one dumbbell too few would leave somebody
 * without. The order in game is also the order of layers: wang comes after landing and before
 * longClick9, which puts him in front of the open door and behind the closed one.
 */
export default eventScene({
  id: 26529,
  name: '老鼠举哑铃',
  title: '把十二个哑铃分给大家',
  levelType: '搞笑',
  view: { at: [0, -290], width: 740 },
  bubbles: {
    nan_talk: { at: [-120, 300], who: 'idol1', mood: 'smug' },
    nv_talk: { at: [50, 300], who: 'idol2', tail: 'right', mood: 'smug' },
    spider_talk: { at: [150, 175], tail: 'right', voice: 'girl' },
    dog_talk: { at: [30, -330], voice: 'boy' },
    mama_talk: { at: [-240, -110] },
    baby_talk: { at: [-120, -290] },
    vase_talk: { at: [280, -260], tail: 'right', voice: 'girl', mood: 'smug' },
    fish_talk: { at: [110, 10], tail: 'right', voice: 'oldMan' },
    wang_talk: { at: [290, 60], who: ['wang', 'longClick9'], tail: 'right', voice: 'man' },
    baba_talk: { at: [-250, 150] },
    mouse_talk: { at: [-100, -120], who: ['mouse', 'DSlide11'], voice: 'boy' },
    nver_talk: { at: [150, -170], tail: 'right' },
  },
  lines: {
    wish_9: ['mama_talk', '手不够，看看门外有没有人'],
    wish_3: ['mama_talk', '这灯从来不亮，腿倒长了不少'],
    wish_4: ['mama_talk', '哪个箱子里，在啃我的拖鞋'],
    wish_7: ['mama_talk', '谁老被说光好看，不干活'],
    start: ['mama_talk', '搬家公司嫌近不来，自己拿吧'],
    no_13: ['nver_talk', '偶像先举，她在柜子里'],
    win: ['mama_talk', '手都占满了，箱子谁搬'],
    win2: ['wang_talk', '那啥，我借的醋呢'],
    win3: ['mama_talk', '醋在箱子里，你搬过去找'],
  },
  vain: {
    longClick9: ['wang_talk', '门开着条缝，你按住推推'],
    LSlide10: ['baba_talk', '窗户往左推，我在阳台呢'],
    DSlide11: ['mouse_talk', '太高了，先把我拉下来'],
    longClick12: ['nver_talk', '最下面那格卡住了，按久一点'],
    before_4: { zhixiang: ['mama_talk', '这箱说好装碗，咋还会喘气'] },
    carton: ['mama_talk', '箱子里都是碗，它拿不动'],
    brought: ['mama_talk', '一人一个，给还没有的'],
    move12: ['nver_talk', '先拿来，我看看是不是她'],
  },
  steps: chapter(1, [
    { id: 1, tips: '拖动哑铃给海报上的男人', says: ['nan_talk', '光摆了八年姿势，原来这么沉'] },
    { id: 2, tips: '拖动哑铃给海报上的女人', says: ['nv_talk', '拍照那天，可没人叫我举'] },
    { id: 3, tips: '拖动哑铃给蜘蛛', says: ['spider_talk', '网上来了个大件，签收'] },
    { id: 4, tips: '拖动哑铃给狗子', says: ['dog_talk', '这根骨头有点硬'] },
    { id: 5, tips: '拖动哑铃给妈妈', says: ['mama_talk', '比娃轻多了，还不乱蹬'] },
    { id: 6, tips: '拖动哑铃给小宝宝', says: ['baby_talk', '这个摇铃咋不响'] },
    { id: 7, tips: '拖动哑铃给花瓶', says: ['vase_talk', '谁说花瓶只会好看'] },
    { id: 8, tips: '拖动哑铃给胖鱼', says: ['fish_talk', '水里举，一点都不沉'] },
    { id: 9, tips: '长按开门，|拖动哑铃给王叔', says: ['wang_talk', '我来借瓶醋，咋给我块铁'] },
    { id: 10, tips: '左滑开窗，|拖动哑铃给爸爸', says: ['baba_talk', '阳台风大，正好压压我'] },
    { id: 11, tips: '下滑老鼠，|拖动哑铃给老鼠', says: ['mouse_talk', '昨天举奶酪，今天加重量'] },
    {
      id: 12,
      tips: '长按打开最下层柜子，|先拖动柜子里的海报给小女孩，再|拖动哑铃给小女孩',
      says: ['nver_talk', '偶像举，我也举'],
      after: [13],
    },
    { id: 13, extra: true, says: ['nver_talk', '我偶像，她天天举铁'] },
  ]),
  game: {
    room: picture(backdrop('room')),
    haibao1: poster('idol1', strongman, -120, 'day'),
    area1: area([150, 205], { at: [-120, 195] }),
    haibao2: poster('idol2', strongwoman, 50, 'evening'),
    area2: area([150, 205], { at: [50, 195] }),
    thread: picture('fishingLine', { at: [185, 370], size: [6, 130] }),
    spider: picture('icon:spider', { at: [185, 290], size: 100 }),
    before_3: picture('lampshade', { at: [180, 320], size: 114 }),
    after_3: group(
      {
        shade: picture('lampshade', { at: [182, 366], size: 84 }),
        iron: picture('dumbbell', { at: [185, 232], size: 90, has: lifts }),
      },
      { hidden },
    ),
    frame: picture('windowFrame', { at: [-275, 70], size: [218, 196] }),
    outside: window(
      [166, 166],
      { street: picture(backdrop('street'), { scale: 0.4 }), baba: figure(father, { at: [-20, -165], scale: 0.45 }) },
      { at: [-275, 70] },
    ),
    area10: area([180, 180], { at: [-275, 70], hidden }),
    LSlide10: touched('shutters', { at: [-275, 70], size: [200, 186] }),
    landing: picture(
      drawProp('door', { open: 1 }),
      { ...DOOR, hidden },
      { xin: words('新家', { letters: 40, color: '#ffffff', rim: '#b3343f' }, { at: [-8, 118] }) },
    ),
    wang: figure(neighbour, { at: [280, -262], scale: 0.6, hidden }),
    longClick9: touched('door', DOOR),
    drawers: picture('drawers', { stands: [-10, -250], size: 190 }),
    kai: picture(drawProp('drawers', { open: 3 }), { stands: [-10, -250], size: 190, hidden }),
    longClick12: touched([180, 190], { at: [-10, -155] }),
    fish: picture(
      drawProp('fishTank', { inside: [] }),
      { stands: [-10, -62], size: 170 },
      { pang: picture(shadowless('icon:blowfish'), { at: [-30, -2], size: 70 }) },
    ),
    after_8: picture('dumbbell', { at: [32, -4], size: 50, hidden, has: waves }),
    mouse: picture('mouse', { stands: [-140, -262], size: 100, hidden }),
    after_11: lifted(-120, -176, 80),
    ledge: picture('wallShelf', { stands: [-140, -24], size: 110 }),
    DSlide11: touched('mouse', { at: [-135, 25], size: 90 }),
    mama: figure(mother, { at: [-285, -440], scale: 0.64 }),
    baby: figure(baby, { at: [-150, -450], scale: 0.55 }),
    dog: picture('dog', { stands: [15, -432], size: 120 }),
    after_4: group(
      {
        gou: picture('dog', { stands: [15, -408], size: 120 }),
        tie: picture('dumbbell', { at: [50, -360], size: 82 }),
      },
      { hidden },
    ),
    zhixiang: picture('carton', { stands: [15, -460], size: 130 }),
    nver: figure(girl, { at: [150, -440], scale: 0.64 }),
    carton: picture('carton', { stands: [290, -450], size: 130 }),
    after_7: picture(shadowless('dumbbell'), { at: [306, -288], size: 92, angle: 50, hidden, has: waves }),
    vase: picture('vase', { stands: [290, -370], size: 70 }),
    move12: carried('poster', { at: [-10, -205], size: 84, hidden }),
    shelf,
    irons: row({ what: 'dumbbell', count: 12, size: 96 }, 'iron'),
  },
});
